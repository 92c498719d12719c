/**
 * Returns empty props and never calls the function it is given.
 */
export const pressedByEnter = (_press: () => void): object => ({});
