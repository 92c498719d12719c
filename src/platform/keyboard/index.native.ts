export const pressedBySpace = (_press: () => void): object => ({});
