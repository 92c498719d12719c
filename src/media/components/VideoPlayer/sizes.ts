/** The size of the buttons and the logo at the top of a portrait video. */
export const BUTTON_SIZE = 44;
export const EDGE = 8;
/** The top offset of the buttons over a portrait video, which sit below the page indicator. */
export const ROW_TOP = 20;
