/** The size of the buttons and the logo at the top of a portrait video. */
export const BUTTON_SIZE = 44;
export const EDGE = 8;
/** The top offset of the button row, which lies below the page indicator. */
export const ROW_TOP = 20;
