import { spoken } from "@/design/texts/spoken";
import { showToast } from "@/design/toast";
import { share } from "@/platform/system/sharing";

/** Opens the share sheet for the URL of an article, an episode or a video. */
export async function shareLink(url: string, title = ""): Promise<void> {
  try {
    const result = await share({ title, subject: title, message: title && `${title}\n`, url });
    if (result === "copied") showToast(spoken("copied"));
  } catch {
    // No error message is needed, since the reader sees that the share sheet did not open.
  }
}
