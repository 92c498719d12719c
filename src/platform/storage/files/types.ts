/** The app's own files, below one folder; paths carry no "file://". */
export type Files = {
  /** The path has no trailing slash. */
  readonly documentsPath: string;
  /** Removes a file, or a folder recursively. A missing path is ignored. */
  remove(path: string): Promise<void>;
  /** Appends text to a file, creating the file and its folders if they are missing. */
  appendText(path: string, text: string): Promise<void>;
};
