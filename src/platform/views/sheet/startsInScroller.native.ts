/**
 * Always returns false on iOS and Android, where a ScrollView inside a bottom sheet handles its own
 * drags without the app's help.
 */
export const startsInScroller = (_target: unknown): boolean => false;
