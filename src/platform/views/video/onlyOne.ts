import { audioPlayer } from "../../system/audio";

type Player = { pause(): void };

let current: Player | undefined;

audioPlayer.onStateChange((state) => {
  if (state === "playing") current?.pause();
});

/** Whoever starts silences what else plays: the other videos and the podcast. */
export function takeTurn(player: Player): void {
  if (current !== player) current?.pause();
  current = player;
  audioPlayer.pause();
}

export function leaveTurn(player: Player): void {
  if (current === player) current = undefined;
}
