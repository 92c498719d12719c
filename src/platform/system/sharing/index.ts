import { readText } from "../../storage/files/readText";
import type { SharedContent, SharingResult } from "./types";

const FILE = "file://";

/** Downloads a stored text file, which is how the app shares a file in the browser. */
async function download(path: string): Promise<void> {
  const text = await readText(path);
  if (text === undefined) throw new Error("There is no such file to share");
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([text], { type: "text/plain" }));
  link.download = path.split("/").pop() ?? "";
  link.click();
  URL.revokeObjectURL(link.href);
}

/** Opens the system's share sheet. */
export async function share({ title, message, url }: SharedContent): Promise<SharingResult> {
  if (url.startsWith(FILE)) {
    await download(url.slice(FILE.length));
    return "shared";
  }
  if (!navigator.share) {
    await navigator.clipboard.writeText(url);
    return "copied";
  }
  try {
    await navigator.share({ title, text: message, url });
    return "shared";
  } catch (error) {
    if (error instanceof DOMException && error.name === "AbortError") return "dismissed";
    throw error;
  }
}
