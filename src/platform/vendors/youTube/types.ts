export type YouTubePlayerProps = {
  videoId: string;
  /** The second at which it starts. */
  start?: number;
  /** Says what the frame holds, to those who can't see it. */
  title: string;
  height: number;
  /** The reader follows a link out of the player; a browser does so by itself. */
  onLink: (address: string) => void;
};
