export const pressedBySpace = (_press: () => void): object => ({});
export const pressedByEnter = (_press?: () => void): object => ({});
export const walkedByArrows: object = {};
