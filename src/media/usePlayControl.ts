import type { PodcastClip, PodcastPlaylist } from "@/content/model/media/Podcast";
import { useOnline } from "@/core/useOnline";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { type IconName, Icons } from "@/design/theme/icons";
import type { AudioState } from "@/platform/system/audio/types";
import { MediaService } from "./MediaService";
import { usePlayback, usePlaybackState } from "./playback";

type Control = "play" | "pause" | "retry";

const CONTROLS: Readonly<Record<AudioState, Control>> = {
  none: "play",
  connecting: "pause",
  buffering: "pause",
  playing: "pause",
  paused: "play",
  stopped: "play",
  error: "retry",
};

const ICONS: Readonly<Record<Control, IconName>> = {
  play: Icons.TrackplayerPlay,
  pause: Icons.TrackplayerPause,
  retry: Icons.Refresh,
};

const nameOf = (control: Control) =>
  control === "retry" ? i18n.t("errors.general.action") : spoken(control);

/** The one button of an episode, wherever it stands: what it shows and what a press does. */
export function usePlayControl(episode: PodcastClip, playlist?: PodcastPlaylist) {
  const isCurrent = usePlayback((it) => it.episode?.mediaId === episode.mediaId);
  // Of the others no row is drawn anew when the player changes its state.
  const state = usePlayback((it) => (it.episode?.mediaId === episode.mediaId ? it.state : "none"));
  const control = CONTROLS[state];
  return {
    isCurrent,
    isLoading: state === "connecting" || state === "buffering",
    control,
    icon: ICONS[control],
    name: nameOf(control),
    press(): void {
      if (!isCurrent) MediaService.playClip(episode, playlist);
      else if (control === "pause") MediaService.pause();
      else MediaService.play();
    },
  };
}

/** Why nothing is heard any more, in words. */
export function usePlaybackFailure(): string | undefined {
  const isOnline = useOnline();
  const hasFailed = usePlaybackState() === "error";
  if (!hasFailed) return undefined;
  return i18n.t(isOnline ? "errors.general.description" : "errors.offline.description");
}
