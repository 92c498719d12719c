/** These do nothing on iOS and Android, where lists keep their scroll position when content changes. */
export function anchorScrolling(): void {}
export function forgetPlace(_scroller: Element): void {}
