export type AudioTrack = {
  readonly address: string;
  /** What lock screen and headphones' display show. */
  readonly title: string;
  readonly artist?: string;
  readonly artwork?: string;
};

export type AudioState =
  "none" | "connecting" | "buffering" | "playing" | "paused" | "stopped" | "error";

/** The one sound of the app; it goes on while the app is in the background. Times in seconds. */
export type AudioPlayer = {
  /** Replaces what plays. */
  play(track: AudioTrack): void;
  resume(): void;
  pause(): void;
  /** Ends the playback and forgets the track. */
  stop(): void;
  /** While the track still loads, the place where it will start. */
  seekTo(seconds: number): Promise<void>;
  getPosition(): number;
  /** 0 while it is not known. */
  getDuration(): number;
  /** 1 is the normal speed. */
  setRate(rate: number): void;
  getRate(): number;
  getState(): AudioState;
  onStateChange(listener: (state: AudioState) => void): () => void;
};
