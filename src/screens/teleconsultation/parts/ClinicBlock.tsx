/*
 * Draws a row with a fixed icon and, beside it, a Thai label above the given name. The name is
 * shown as it is passed, so the caller picks the language first.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

/**
 * `flex: 1` gives the texts the width that the icon and the gap leave.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});

/** At which clinic the person is. */
export const ClinicBlock = ({ name }: { name: string }) => (
  <View style={styles.block}>
    <Icons.QarIcon image={require('@/assets/images/icons/clinicTypeIcon.png')} width={90} height={90} />
    <View style={styles.texts}>
      <Typography.Default
        title="คลินิก :"
        size={STYLES.SIZE.S20}
        fontFamily={STYLES.FAMILY.MEDIUM}
        color={STYLES.GRAY.DARK_SHADE}
      />
      <Typography.Default
        title={name}
        size={STYLES.SIZE.S24}
        fontFamily={STYLES.FAMILY.MEDIUM}
        color={STYLES.QAR.STEELBLUE}
      />
    </View>
  </View>
);
