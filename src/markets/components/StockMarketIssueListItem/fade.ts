/** The milliseconds that the arrow of a changed quote takes to fade in, and again to fade out. */
export const FADE = 1500;
