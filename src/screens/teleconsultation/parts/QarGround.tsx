import type { ReactNode } from 'react';
import { ImageBackground } from '@/components/base/ImageBackground';
import { STYLES } from '@/constants/styles';

/** The picture behind the teleconsultation's quiet pages. */
export const QarGround = ({ children }: { children: ReactNode }) => (
  <ImageBackground
    source={require('@/assets/images/mock/qarBgLineShadow.png')}
    resizeMode="stretch"
    style={{ flex: 1, backgroundColor: STYLES.WHITE.WHITE }}
  >
    {children}
  </ImageBackground>
);
