/** The invitation to the puzzles at the foot of the home page; there are none yet. */
export const PuzzleBlock = () => null;
