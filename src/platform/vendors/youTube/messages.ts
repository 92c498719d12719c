/** This message asks the embedded YouTube player to report its state changes to the app. */
export const LISTEN = JSON.stringify({ event: "listening" });
/**
 * The milliseconds between attempts to subscribe to YouTube's player, which ignores messages while
 * it loads.
 */
export const LISTEN_AGAIN = 250;

export const PAUSE = JSON.stringify({ event: "command", func: "pauseVideo", args: [] });

/** The `playerState` value that YouTube's player reports while a video is playing. */
export const PLAYING = 1;

/** A message from YouTube's player holds only the fields that changed. */
type PlayerInfo = { playerState?: number };

/** Parses a message that the embedded YouTube player has posted. */
export function readInfo(message: string): PlayerInfo {
  try {
    return JSON.parse(message).info ?? {};
  } catch {
    return {};
  }
}
