import type { PodcastClip, PodcastPlaylist } from "@/content/model/media/Podcast";
import { useOnline } from "@/core/useOnline";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { type IconName, Icons } from "@/design/theme/icons";
import { isLoading, PlaybackState } from "@/platform/system/audio/types";
import { MediaService } from "./MediaService";
import { usePlayback, usePlaybackState } from "./playback";

type Control = "play" | "pause" | "retry";

const CONTROLS: Readonly<Record<PlaybackState, Control>> = {
  [PlaybackState.STATE_NONE]: "play",
  [PlaybackState.STATE_CONNECTING]: "pause",
  [PlaybackState.STATE_BUFFERING]: "pause",
  [PlaybackState.STATE_PLAYING]: "pause",
  [PlaybackState.STATE_PAUSED]: "play",
  [PlaybackState.STATE_STOPPED]: "play",
  [PlaybackState.STATE_ERROR]: "retry",
};

const ICONS: Readonly<Record<Control, IconName>> = {
  play: Icons.TrackplayerPlay,
  pause: Icons.TrackplayerPause,
  retry: Icons.Refresh,
};

const nameOf = (control: Control) =>
  control === "retry" ? i18n.t("errors.general.action") : spoken(control);

/** Returns the appearance and the press handler of an episode's play button. */
export function usePlayControl(episode: PodcastClip, playlist?: PodcastPlaylist) {
  const isCurrent = usePlayback((it) => it.episode?.mediaId === episode.mediaId);
  // The selector returns a constant unless this episode is loaded, so that a playback change does
  // not re-render the rows of all other episodes.
  const state = usePlayback((it) =>
    it.episode?.mediaId === episode.mediaId ? it.state : PlaybackState.STATE_NONE,
  );
  const control = CONTROLS[state];
  return {
    isCurrent,
    isLoading: isLoading(state),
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

/** Returns the error message to show if podcast playback has failed. */
export function usePlaybackFailure(): string | undefined {
  const isOnline = useOnline();
  const hasFailed = usePlaybackState() === PlaybackState.STATE_ERROR;
  if (!hasFailed) return undefined;
  return i18n.t(isOnline ? "errors.general.description" : "errors.offline.description");
}
