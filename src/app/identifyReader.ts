import { numericId } from "../core/model/user";
import { AuthService } from "../platform/authModule";
import { consent } from "../platform/consent";
import { crashReporter } from "../platform/firebase";
import { push } from "../platform/push";

async function nameInCrashReports(id: string): Promise<void> {
  const { vendors } = await consent.getCurrentUserStatus();
  if (vendors.google?.enabled) crashReporter.setUserId(id);
}

/** Tells the services around the app who reads now. None of them holds up another. */
export function identifyReader(urn: string | undefined): void {
  const id = numericId(urn);
  const tellAll = [AuthService.setUserId(id), nameInCrashReports(id), push.identify(urn ?? "")];
  for (const telling of tellAll)
    telling.catch((error) => console.debug("A service was not told who reads:", error));
}
