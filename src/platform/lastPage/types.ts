/** Test ids of parts of the page. */
export type Parts = {
  /** The page itself: without it in the middle of the window there is nothing to keep. */
  home: string;
  /** What comes only after the start. */
  passing: string;
};
