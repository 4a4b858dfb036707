import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { FAMILY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  card: {
    // The shape of a bank card, or higher when the names need it.
    minHeight: (STYLES.DIMENSIONS_WIDTH - 32) * 0.63,
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingTop: 84,
    paddingBottom: 16,
    borderRadius: 16,
    overflow: 'hidden',
    // The white texts can be read before the picture is there.
    backgroundColor: STYLES.BLUE.CERULEAN,
  },
  /** It keeps its shape; below it the card goes on. */
  picture: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 358 / 226 },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  validity: { marginLeft: 'auto' },
});

const WHITE_BOLD = { fontFamily: FAMILY.BOLD, color: WHITE.WHITE };

interface BrevantCardProps {
  name: string;
  hospital?: string | null;
  hn?: string | null;
  validity: string;
}

export const BrevantCard = ({ name, hospital, hn, validity }: BrevantCardProps) => (
  <View style={styles.card}>
    <LinearGradient colors={['#0A5E99', '#033F6C']} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
    <Image source={require('@/assets/images/mock/memberCard2.png')} style={styles.picture} />
    <Typography.Default {...WHITE_BOLD} title={name} size={SIZE.S25} />
    <Typography.Default {...WHITE_BOLD} title={hospital} size={SIZE.S20} />
    <View style={styles.bottom}>
      <Typography.Default {...WHITE_BOLD} title={hn} size={SIZE.S20} />
      <Typography.Default {...WHITE_BOLD} title={validity} size={SIZE.S18} customStyle={styles.validity} />
    </View>
  </View>
);
