export interface VideoPlayerProps {
  /** YouTube's id of the video, which plays as soon as it has loaded. */
  videoId: string;
  height: number;
}
