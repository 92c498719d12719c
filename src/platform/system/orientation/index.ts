/** A browser window has the shape that the reader gives it. */
export async function lockPortrait(): Promise<void> {}
export async function unlockOrientation(): Promise<void> {}
