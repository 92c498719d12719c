export const wantsGallery = false;

/** An app has its name and language from its build. */
export function describePage(_title: string, _language: string): void {}

/** The system takes no touches while a screen moves in. */
export function ignoreSecondPresses(): void {}
