/** Milliseconds in which the arrow of a changed quote appears, and as many until it is gone. */
export const FADE = 1500;
