import { WebView } from 'react-native-webview';
import { device } from '../device';
import { links } from '../links';
import { playerOf } from './address';
import type { VideoPlayerProps } from './types';

export type { VideoPlayerProps } from './types';

export const VideoPlayer = ({ videoId, title, height }: VideoPlayerProps) => (
  <WebView
    key={videoId}
    // The player refuses to run for an app that does not name itself.
    source={{ uri: playerOf(videoId), headers: { Referer: `https://${device.applicationId()}` } }}
    // A press on the site's own links leads out of the app, not away from the video.
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      if (isTopFrame === false || url === playerOf(videoId) || url.startsWith('about:')) return true;
      void links.open(url);
      return false;
    }}
    setSupportMultipleWindows={false}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    accessibilityLabel={title}
    style={{ width: '100%', height, flex: 0 }}
  />
);
