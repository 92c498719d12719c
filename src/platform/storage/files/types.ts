/** The app's own files, below one folder; paths carry no "file://". */
export type Files = {
  /** The path has no trailing slash. */
  readonly documentsPath: string;
  /** Removes a file, or a folder recursively. A missing path is ignored. */
  remove(path: string): Promise<void>;
  /** Makes the file and its folders when they are missing. */
  appendText(path: string, text: string): Promise<void>;
};
