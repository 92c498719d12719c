/** The orientation of a browser window cannot be locked. */
export async function lockPortrait(): Promise<void> {}
export async function unlockOrientation(): Promise<void> {}
