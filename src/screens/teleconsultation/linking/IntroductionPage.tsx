import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { Content, Footed } from '@/screens/shared/Content';
import { PictureGround } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';

const { BLUE, DIMENSIONS_WIDTH, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingHorizontal: EDGE, paddingBottom: EDGE },
  card: {
    flex: 1,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: WHITE.WHITE,
    overflow: 'hidden',
  },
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
    <Page isList header={null} picture={<PictureGround style={StyleSheet.absoluteFill} />}>
      <View style={[styles.head, { paddingTop: top + EDGE }]}>
        <Icons.Vitaro width={DIMENSIONS_WIDTH * 0.3} height={70} />
        <Typography.Default title="Power by Qarion" fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
        <Typography.Default
          title="เข้าถึงทุกบริการสุขภาพเพียงการเชื่อมต่อครั้งเดียว"
          size={SIZE.S20}
          color={GRAY.DARK_SHADE}
          textAlign="center"
        />
      </View>
      <Footed footer={footer}>
        <View style={styles.card}>
          <Content showsVerticalScrollIndicator={false} gap={20}>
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
          </Content>
        </View>
      </Footed>
    </Page>
  );
};
