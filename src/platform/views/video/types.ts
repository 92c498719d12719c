import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PresentationMode = "inline" | "fullscreen" | "picture-in-picture";

export type VideoSource = {
  /** The URL of an HLS playlist or a video file. */
  readonly address: string;
  /** Whether it is the URL of an HLS playlist, if it ends neither in ".m3u8" nor in ".mp4". */
  readonly isStream?: boolean;
  /** The title shown on the lock screen and on connected devices. */
  readonly title?: string;
  /** The image shown until the video starts. */
  readonly poster?: string;
};

type Span = { readonly start: number; readonly end: number };

/** The playback state of a video. All video times are in milliseconds. */
export type FilmState = {
  readonly currentTime: number;
  /** The video's duration is 0 until it is known. */
  readonly duration: number;
  readonly paused: boolean;
  readonly seeking: boolean;
  readonly seekable: readonly Span[];
};

export type FilmEvent =
  | "loadedmetadata"
  | "durationchange"
  | "canplay"
  | "play"
  | "playing"
  | "pause"
  | "waiting"
  | "timeupdate"
  | "progress"
  | "seeking"
  | "seeked"
  | "ended"
  | "error";

/** A low-level player that plays one source at a time and knows nothing about ads. */
export type Film = FilmState & {
  /** Loads a video in place of the current one. */
  load(source: VideoSource, startAt: number): void;
  play(): void;
  pause(): void;
  seekTo(time: number): void;
  end(): void;
};

export type VideoEvent =
  FilmEvent | "sourcechange" | "presentationmodechange" | "adbreakbegin" | "adbreakend" | "destroy";

export type VideoPlayer = FilmState & {
  readonly source?: VideoSource;
  readonly presentationMode: PresentationMode;
  readonly isAdPlaying: boolean;
  readonly hasSmallWindow: boolean;
  setSource(source: VideoSource): void;
  play(): void;
  pause(): void;
  seekTo(time: number): void;
  /**
   * Switches between inline, full-screen and picture-in-picture playback. The event
   * "presentationmodechange" fires once the switch is done.
   */
  present(mode: PresentationMode): void;
  /** Adds a listener and returns a function that removes it. */
  on(event: VideoEvent, listener: () => void): () => void;
};

export type VideoViewProps = {
  /**
   * The URL from which the preroll ad is requested. Its targeting parameters may change until the
   * ad is fetched.
   */
  adTag: string;
  /** The publisher's own id for the reader, which the ad server gets. */
  publisherProvidedId: string;
  /**
   * Called once with the video player, which exists for as long as the video component is mounted.
   */
  onReady: (player: VideoPlayer) => void;
  /** The controls, which are rendered over the video, in full screen too. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};
