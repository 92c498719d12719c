/** What has changed in the system's settings, and reaches the app only when it starts anew. */
export type RestartReason = "textSize" | "timeZone";

export type Restart = {
  /** What the app kept when it started itself anew; undefined after every other start. */
  readonly kept: unknown;
  /**
   * Tells the reason for a new start while the reader uses the app, and again at each return until
   * the app has started anew.
   */
  onReason(listener: (reason: RestartReason) => void): void;
  /** Starts the app anew, and hands `kept` to that start. */
  begin(kept: object): void;
};
