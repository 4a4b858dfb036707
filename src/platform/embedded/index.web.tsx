import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { originOf } from '../webPage/address';
import type { EmbeddedProps } from './types';

export type { EmbeddedProps } from './types';

const styles = StyleSheet.create({ waiting: StyleSheet.absoluteFill });

/** Everything but replacing the app. */
const MAY = 'allow-scripts allow-same-origin allow-popups allow-popups-to-escape-sandbox allow-presentation';

/** Something that its maker lends to other pages: a video player or a map. */
export const Embedded = ({ address, title, style }: EmbeddedProps) => (
  <View style={style}>
    <ActivityIndicator color={STYLES.BLUE.CERULEAN} style={styles.waiting} />
    <iframe
      title={title}
      src={originOf(address) && address}
      sandbox={MAY}
      allow="encrypted-media; fullscreen; picture-in-picture"
      // Players refuse to run for a page that does not name itself.
      referrerPolicy="strict-origin-when-cross-origin"
      style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
    />
  </View>
);
