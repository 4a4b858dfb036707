import { playerOf } from './address';
import type { VideoPlayerProps } from './types';

export type { VideoPlayerProps } from './types';

export const VideoPlayer = ({ videoId, title, height }: VideoPlayerProps) => (
  <iframe
    title={title}
    src={playerOf(videoId)}
    allow="encrypted-media; fullscreen; picture-in-picture"
    // The player refuses to run for a page that does not name itself.
    referrerPolicy="strict-origin-when-cross-origin"
    style={{ width: '100%', height, border: 0, display: 'block' }}
  />
);
