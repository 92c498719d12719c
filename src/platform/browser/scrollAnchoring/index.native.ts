/** The device's lists keep the reader's place themselves. */
export function anchorScrolling(): void {}
