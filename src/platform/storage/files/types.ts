/** The app's own files, below one folder; paths carry no "file://". */
export type Files = {
  /** Without a "/" at its end. */
  readonly documentsPath: string;
  /** Removes a file, or a folder with all it holds; nothing happens when it is not there. */
  remove(path: string): Promise<void>;
  /** Makes the file and its folders when they are missing. */
  appendText(path: string, text: string): Promise<void>;
};
