/**
 * Access to the app's own files, which all lie below one folder. Paths have no "file://" prefix.
 */
export type Files = {
  /** The path of the app's documents folder, without a trailing slash. */
  readonly documentsPath: string;
  exists(path: string): Promise<boolean>;
  /** Removes a file, or a folder recursively. A missing path is ignored. */
  remove(path: string): Promise<void>;
  /** Appends text to a file, creating the file and its folders if they are missing. */
  appendText(path: string, text: string): Promise<void>;
};
