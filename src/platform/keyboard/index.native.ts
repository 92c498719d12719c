/**
 * Gives empty props where the browser has key handlers; the callbacks passed in are never called.
 */
export const pressedBySpace = (_press: () => void): object => ({});
export const pressedByEnter = (_press?: () => void): object => ({});
export const walkedByArrows: object = {};
export const steppedByKeys = (_move: (steps: number) => void): object => ({});
export const answeringKeys = (_answers: Readonly<Record<string, () => void>>): object => ({});
