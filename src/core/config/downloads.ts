import { files } from "@/platform/storage/files";
import { AspectRatio } from "./images";

export const DocumentDestination = files.documentsPath;
export const DownloadDestination = `${DocumentDestination}/downloads`;

/** The subfolder of each kind of downloaded file. */
export const DownloadType = { Image: "images", PDF: "attachments" } as const;

/**
 * Joins names to a path below the downloads folder. Names can come from a server, so none may lead
 * out of that folder.
 */
function pathBelowDownloads(...names: string[]): string {
  const isUnsafe = (name: string) => ["", ".", ".."].includes(name) || /[\\/]/.test(name);
  if (names.some(isUnsafe)) throw new Error(`No file can have the path "${names.join("/")}"`);
  return [DownloadDestination, ...names].join("/");
}

export const fileExists = (path: string): Promise<boolean> => files.exists(path);

/**
 * Deletes everything that the app has saved in its documents folder, without waiting for it. The
 * database's files, which lie beside the downloads, stay.
 */
export function deleteDocumentsFolder(): void {
  files
    .remove(DownloadDestination)
    .catch((error) => console.warn("The downloads could not be deleted:", error));
}

export const deleteNewspaperDownloadFolder = async (folder: string): Promise<void> =>
  files.remove(pathBelowDownloads(folder));

export function getImageFilePath(
  folder: string,
  id: string,
  ratio: AspectRatio = AspectRatio._0_0,
): string {
  const name = `${ratio.replace("/", "_")}.png`;
  return pathBelowDownloads(folder, DownloadType.Image, id, name);
}

export const getImageFileUri = (...file: Parameters<typeof getImageFilePath>): string =>
  `file://${getImageFilePath(...file)}`;

export const getPdfFilePath = (folder: string, id: string): string =>
  pathBelowDownloads(folder, DownloadType.PDF, id, "file.pdf");

export const getPdfFileUri = (...file: Parameters<typeof getPdfFilePath>): string =>
  `file://${getPdfFilePath(...file)}`;
