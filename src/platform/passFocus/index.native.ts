/** Devices keep the focus themselves. */
export function passFocus(_label: string): void {}
