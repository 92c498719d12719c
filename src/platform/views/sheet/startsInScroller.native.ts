/** On devices a scroll view takes the drag over by itself. */
export const startsInScroller = (_target: unknown): boolean => false;
