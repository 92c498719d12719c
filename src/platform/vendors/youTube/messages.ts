/** Asks the player in the frame to post its state from now on. */
export const LISTEN = JSON.stringify({ event: "listening" });
/** The interval in milliseconds for resending `LISTEN`, which YouTube ignores while loading. */
export const LISTEN_AGAIN = 250;

export const PAUSE = JSON.stringify({ event: "command", func: "pauseVideo", args: [] });

/** The `playerState` of a video that plays. */
export const PLAYING = 1;

/** A message holds only what has changed. The time is in seconds. */
type PlayerInfo = { playerState?: number; currentTime?: number };

/** Reads a message that the player has posted. */
export function readInfo(message: string): PlayerInfo {
  try {
    return JSON.parse(message).info ?? {};
  } catch {
    return {};
  }
}
