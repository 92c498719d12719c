export type SharedContent = {
  readonly title?: string;
  readonly subject?: string;
  readonly message?: string;
  /**
   * The URL to share: a web address, or "file://" followed by the path of one of the app's files.
   */
  readonly url: string;
};

/** "copied" means that there is no share sheet, so the URL was copied to the clipboard. */
export type SharingResult = "shared" | "copied" | "dismissed";
