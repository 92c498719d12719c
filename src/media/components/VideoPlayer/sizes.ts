/** Of the buttons and the logo at the top of an upright video. */
export const BUTTON_SIZE = 44;
export const EDGE = 8;
/** Under the segments that tell the pages apart. */
export const ROW_TOP = 20;
