import type { NavigationState } from "@react-navigation/native";
import { getPlayback, type Playback, setPlayback } from "@/media/playback";
import type { RootRoute } from "@/navigation/model/routes";
import { isLoading, PlaybackState } from "@/platform/system/audio/types";
import { whenAtRest } from "@/platform/system/interactions";
import { restart } from "@/platform/system/restart";
import type { RestartReason } from "@/platform/system/restart/types";
import { overlays } from "@/platform/views/overlay/openOverlays";

type Kept = { screens?: NavigationState; places: Playback["places"] };

/** On these screens, a new start would lose what the reader has typed, or the place in a video. */
const UNKEPT: readonly RootRoute[] = [
  "NewPortfolio",
  "EditPortfolio",
  "WebView",
  "Chatbox",
  "Video",
  "SingleVideo",
];

const kept = restart.kept as Kept | undefined;
if (kept) setPlayback({ places: kept.places });

let screens = kept?.screens;
let keptScreens = screens;

export function followScreens(open?: NavigationState): void {
  screens = open;
}

/** Keeps the open screens for the next time that the app mounts. */
export function keepScreens(): void {
  keptScreens = screens;
}

/**
 * Returns the screens that were open before the app started itself anew, or before Android mounted it
 * anew. It does so only once, as one of them may be the reason why the app has to mount again.
 */
export function takeKeptScreens(): NavigationState | undefined {
  const taken = keptScreens;
  keptScreens = undefined;
  return taken;
}

/** Whether the reader would miss more than a moment if the app started anew now. */
function isBusy(reason: RestartReason): boolean {
  if (overlays.count()) return true;
  // The screens don't fit a new text size, so only a form or another dialog delays the new start.
  if (reason === "textSize") return false;
  const { state } = getPlayback();
  const top = screens?.routes[screens.index].name;
  return (
    state === PlaybackState.STATE_PLAYING || isLoading(state) || UNKEPT.some((name) => name === top)
  );
}

async function restartUnlessBusy(reason: RestartReason): Promise<void> {
  if (isBusy(reason)) return;
  if (getPlayback().episode) {
    const { MediaService } = await import("@/media/MediaService");
    MediaService.stop();
  }
  restart.begin({ screens, places: getPlayback().places } satisfies Kept);
}

// The link that has brought the reader back opens its screen first.
restart.onReason((reason) => whenAtRest(() => restartUnlessBusy(reason)));
