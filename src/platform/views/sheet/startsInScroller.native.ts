/**
 * Always false on iOS and Android, where a ScrollView takes a drag over from the sheet by itself.
 */
export const startsInScroller = (_target: unknown): boolean => false;
