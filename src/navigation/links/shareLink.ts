import { spoken } from "@/design/texts/spoken";
import { showToast } from "@/design/toast";
import { share } from "@/platform/system/sharing";

/** Offers the page of an article, an episode or a video to the reader's other apps. */
export async function shareLink(url: string, title = ""): Promise<void> {
  try {
    const result = await share({ title, subject: title, message: title && `${title}\n`, url });
    if (result === "copied") showToast(spoken("copied"));
  } catch {
    // The reader sees that nothing opened.
  }
}
