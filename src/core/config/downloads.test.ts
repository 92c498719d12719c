import "fake-indexeddb/auto";
import { files } from "@/platform/storage/files";
import {
  DownloadDestination,
  deleteNewspaperDownloadFolder,
  fileExists,
  getImageFilePath,
  getPdfFilePath,
} from "./downloads";

test("a newspaper's folder is deleted with its files, and nothing else", async () => {
  const [image, pdf] = [getImageFilePath("2024-01-31", "p1"), getPdfFilePath("2024-01-31", "p1")];
  const other = getPdfFilePath("2024-02-01", "p1");
  expect(image).toBe(`${DownloadDestination}/2024-01-31/images/p1/0_0.png`);
  for (const path of [image, pdf, other]) await files.appendText(path, "page");
  await deleteNewspaperDownloadFolder("2024-01-31");
  expect(await Promise.all([image, pdf, other].map(fileExists))).toEqual([false, false, true]);
});

test.each(["", ".", "..", "../secrets", "a/b", "a\\b"])("%j is no name of a file", async (name) => {
  expect(() => getPdfFilePath("2024-01-31", name)).toThrow("No file");
  await expect(deleteNewspaperDownloadFolder(name)).rejects.toThrow("No file");
});
