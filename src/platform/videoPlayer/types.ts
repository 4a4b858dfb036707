export interface VideoPlayerProps {
  /** The eleven characters by which the video site knows it. */
  videoId: string;
  /** What a screen reader calls it. */
  title?: string;
  height: number;
}
