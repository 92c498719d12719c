export type YouTubePlayerProps = {
  videoId: string;
  /** The playback position to start from, in seconds. */
  start?: number;
  /** The frame's label for screen readers. */
  title: string;
  height: number;
  /** Called on devices when the reader follows a link out of the player. */
  onLink: (address: string) => void;
};
