import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import type { Benefits } from './benefits';

const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
  name: { flex: 1 },
});

/** What the company's check-up consists of. */
export const HealthCheckProgram = ({ listProgram }: Pick<Benefits, 'listProgram'>) => {
  const { language } = useText();
  if (!listProgram.length) return <Cards.NotFound />;
  return (
    <View>
      <Typography.Heading rank="card" title="contractCompany.packageStarter" />
      {listProgram.map((item, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.divided]}>
          <Typography.Default title={`${index + 1}.`} size={SIZE.S21} color={GRAY.DARK_SHADE} />
          <Typography.Default
            title={textOf(item, 'name', language) || '-'}
            size={SIZE.S21}
            color={GRAY.DARK_SHADE}
            customStyle={styles.name}
          />
        </View>
      ))}
    </View>
  );
};
