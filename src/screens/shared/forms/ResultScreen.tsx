import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Middle } from '../Content';
import { Page } from '../Page';

const PICTURE = (
  <Image source={require('@/assets/images/mock/BgLineShadow.png')} contentFit="fill" style={StyleSheet.absoluteFill} />
);

/** Tells in the middle what has happened, with the ways on at the bottom. */
export const ResultScreen = ({ footer, children }: { footer?: ReactNode; children: ReactNode }) => (
  <Page header={null} picture={PICTURE} footer={footer}>
    <Middle>{children}</Middle>
  </Page>
);
