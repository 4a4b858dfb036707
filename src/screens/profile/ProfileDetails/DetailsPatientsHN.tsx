import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Patient } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  section: { gap: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  connect: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  card: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  hospital: { flex: 1 },
});

/** Each record once, however often the server lists it. */
export const distinctPatients = (patients: Patient[]): Patient[] =>
  patients.filter(({ id }, index) => patients.findIndex((other) => other.id === id) === index);

/** The hospitals that know the person, each with the number it gave, and the way to link another. */
export const DetailsPatientsHN = ({ patients, onConnect }: { patients: Patient[]; onConnect: () => void }) => {
  const { language } = useText();
  return (
    <View style={styles.section}>
      <View style={styles.top}>
        <Typography.Heading title="myProfile.numbersHN" customStyle={styles.title} />
        <Press onPress={onConnect} style={styles.connect}>
          <Icons.Connect width={24} height={24} />
          <Typography.Default title="myProfile.connectInfo" size={SIZE.S21} color={BLUE.CERULEAN} />
        </Press>
      </View>
      {!!patients.length && (
        <Cards.Default borderRadius={16} customStyle={styles.card}>
          {distinctPatients(patients).map(({ id, hn, account }, index) => (
            <View key={id} style={[styles.row, index > 0 && styles.divided]}>
              <Typography.Default
                title={textOf(account, 'shortname', language) || '-'}
                size={SIZE.S21}
                color={GRAY.DARK_SHADE}
                customStyle={styles.hospital}
              />
              <Typography.Default
                title={hn || '-'}
                selectable
                size={SIZE.S21}
                fontFamily={FAMILY.BOLD}
                color={GRAY.DARK_SHADE}
              />
            </View>
          ))}
        </Cards.Default>
      )}
    </View>
  );
};
