import { useMemo } from 'react';
import { View } from 'react-native';
import { device } from '../device';
import { links } from '../links';
import { appAddress, isMadeByPage, originOf } from '../webPage/address';
import { PageView } from '../webPage/PageView';
import type { EmbeddedProps } from './types';

export type { EmbeddedProps } from './types';

const escaped = (text: string): string => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** Maps and players run only inside a frame of somebody's page. */
const pageAround = (address: string): string => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { margin: 0; width: 100%; height: 100%; border: 0; display: block }</style>
<iframe src="${originOf(address) ? escaped(address) : ''}" allow="encrypted-media; fullscreen; picture-in-picture"
  referrerpolicy="strict-origin-when-cross-origin" allowfullscreen></iframe>`;

/** Something that its maker lends to other pages: a video player or a map. */
export const Embedded = ({ address, title, style }: EmbeddedProps) => {
  // Players refuse to run for an app that does not name itself.
  const page = `https://${device.applicationId()}/`;
  const source = useMemo(() => ({ html: pageAround(address), baseUrl: page }), [address, page]);
  return (
    <View style={style}>
      <PageView
        source={source}
        // A link leads out of the app, not away from what is shown.
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
          if (isTopFrame === false || url === page || isMadeByPage(url)) return true;
          void links.open(appAddress(url));
          return false;
        }}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        accessibilityLabel={title}
      />
    </View>
  );
};
