import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PresentationMode = "inline" | "fullscreen" | "picture-in-picture";

export type VideoSource = {
  /** An HLS playlist, or one file. */
  readonly address: string;
  /** What lock screen and headphones' display show. */
  readonly title?: string;
  /** Seen until the video starts. */
  readonly poster?: string;
};

type Span = { readonly start: number; readonly end: number };

/** Where a film stands. All times of videos are in milliseconds. */
export type FilmState = {
  readonly currentTime: number;
  /** 0 until it is known. */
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

/** What plays one film after the other on one surface, without any knowledge of ads. */
export type Film = FilmState & {
  /** Takes the place of the film before it. */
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
  /** Its event tells when the video has got there. */
  present(mode: PresentationMode): void;
  /** Ends the listening when the answer is called. */
  on(event: VideoEvent, listener: () => void): () => void;
};

export type VideoViewProps = {
  /** Where to ask for the ad before the video. What it tells of the reader may change until then. */
  adTag: string;
  /** The publisher's own id for the reader, which the ad server gets. */
  publisherProvidedId: string;
  /** Called once, when there is a player. It lives as long as the view. */
  onReady: (player: VideoPlayer) => void;
  /** Controls, drawn over the picture; they fill the screen with it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};
