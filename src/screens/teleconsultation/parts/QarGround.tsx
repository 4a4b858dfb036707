import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Page, type PageProps } from '@/screens/shared/Page';

const PICTURE = (
  <Image
    source={require('@/assets/images/mock/qarBgLineShadow.png')}
    contentFit="fill"
    style={StyleSheet.absoluteFill}
  />
);

/** The picture behind the teleconsultation's quiet pages. Their arrow is small. */
export const QarGround = (page: PageProps) => <Page IconWidth={15} IconHeight={15} {...page} picture={PICTURE} />;
