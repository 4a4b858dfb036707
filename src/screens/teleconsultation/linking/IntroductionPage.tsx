import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomBar } from '@/components/BottomBar';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { PictureGround } from '@/screens/shared/forms';

const { BLUE, DIMENSIONS_WIDTH, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  ground: { alignItems: 'stretch', justifyContent: 'flex-start' },
  head: { alignItems: 'center', gap: 4, paddingHorizontal: EDGE, paddingVertical: 20 },
  card: {
    flex: 1,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: WHITE.WHITE,
    overflow: 'hidden',
  },
  content: { gap: 20, paddingHorizontal: EDGE, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: DIMENSIONS_WIDTH * 0.13, height: DIMENSIONS_WIDTH * 0.13 },
  texts: { flex: 1, gap: 2 },
});

const ICONS: ImageSourcePropType[] = [
  require('@/assets/images/icons/connect.png'),
  require('@/assets/images/icons/shield.png'),
  require('@/assets/images/icons/qarVitalSignIcon.png'),
];

export interface Point {
  title: string;
  detail: string;
}

interface IntroductionPageProps {
  /** Opens the card. */
  children: ReactNode;
  points: Point[];
  footer: ReactNode;
}

/** Explains a step of the telemedicine service before the person takes it. */
export const IntroductionPage = ({ children, points, footer }: IntroductionPageProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <PictureGround style={[styles.ground, { paddingTop: top }]}>
      <View style={styles.head}>
        <Icons.Vitaro width={DIMENSIONS_WIDTH * 0.3} height={70} />
        <Typography.Default title="Power by Qarion" fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
        <Typography.Default
          title="เข้าถึงทุกบริการสุขภาพเพียงการเชื่อมต่อครั้งเดียว"
          size={SIZE.S20}
          color={GRAY.DARK_SHADE}
          textAlign="center"
        />
      </View>
      <View style={styles.card}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
          {points.map(({ title, detail }, index) => (
            <View key={title} style={styles.row}>
              <Image source={ICONS[index]} resizeMode="contain" style={styles.icon} />
              <View style={styles.texts}>
                <Typography.Default title={title} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
                <Typography.Default title={detail} size={SIZE.S19} color={GRAY.MATTERHORN} />
              </View>
            </View>
          ))}
        </ScrollView>
      </View>
      <BottomBar>{footer}</BottomBar>
    </PictureGround>
  );
};
