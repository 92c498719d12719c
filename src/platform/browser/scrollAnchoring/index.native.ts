/** Does nothing on iOS and Android, where lists keep their scroll position when content changes. */
export function anchorScrolling(): void {}
