/** Seconds by which the skip buttons of the system's media controls move a video. */
export const SKIP_FORWARD = 30;
export const SKIP_BACKWARD = 10;
