import { Image, StyleSheet, View, type ViewProps } from 'react-native';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  brand: { alignItems: 'center' },
  logo: { width: 160, height: 46 },
  card: {
    alignSelf: 'stretch',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: GRAY.GRAYE5,
    paddingHorizontal: 16,
    backgroundColor: WHITE.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 80, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  text: { flex: 1 },
});

const TITLE = ['ข้อกำหนดและเงื่อนไขการใช้บริการระบบ', 'Razezad'];
const POINTS = ['qar.consent.contentList1', 'qar.consent.contentList2', 'qar.consent.contentList3'];

/** To whom the shared identity opens the person's data. */
export const TelemedicineTerms = (props: ViewProps) => (
  <View {...props} style={styles.content}>
    <Icons.Vitaro width={STYLES.DIMENSIONS_WIDTH * 0.4} height={70} />
    <View style={styles.brand}>
      <Typography.Default title="qar.consent.powerby" color={GRAY.MATTERHORN} />
      <Image source={require('@/assets/images/mock/qarLogo.png')} resizeMode="contain" style={styles.logo} />
    </View>
    <View accessibilityRole="header">
      {TITLE.map((line) => (
        <Typography.Default
          key={line}
          title={line}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
          textAlign="center"
        />
      ))}
    </View>
    <Typography.Default title="qar.consent.content" size={SIZE.S20} color={GRAY.DARK_SHADE} textAlign="center" />
    <View style={styles.card}>
      {POINTS.map((point, index) => (
        <View key={point} style={[styles.row, index > 0 && styles.divided]}>
          <View style={styles.text}>
            <Typography.Default title={point} size={SIZE.S20} color={GRAY.DARK_SHADE} />
          </View>
          <Icons.QarIcon image={require('@/assets/images/icons/information.png')} width={30} height={30} />
        </View>
      ))}
    </View>
  </View>
);
