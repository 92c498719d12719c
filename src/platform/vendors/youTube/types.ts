export type YouTubePlayerProps = {
  videoId: string;
  /** The playback position to start from, in seconds. */
  start?: number;
  /** The YouTube player's label for screen readers. */
  title: string;
  height: number;
  /** Called on iOS and Android when the reader follows a link out of the YouTube player. */
  onLink: (address: string) => void;
};
