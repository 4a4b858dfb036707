import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Onward } from '@/components/icons/Onward';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Giver, Member } from '@/services/types/family';
import { cardOf } from './cardOf';
import { useOpenPerson } from './useOpenPerson';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE } = STYLES;
const MARK = require('@/assets/images/icons/VitaroMark.png');

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14, minHeight: 110 },
  picture: { width: 43, height: 45, borderRadius: 8, borderWidth: 1.5, borderColor: ORANGE.YELLOW },
  rows: { flex: 1, gap: 2 },
  // A value that does not fit beside its label stands below it: no label breaks.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  value: { flexShrink: 1, minWidth: 0 },
});

/** A member is looked after by the person; a caregiver looks after him or her. */
export type ItemMemberProps = { onPress?: () => void } & (
  { type: 'family'; item: Member } | { type: 'caregiver'; item: Giver }
);

/** The card of a family member or of a caregiver. It opens the person unless `onPress` does something else. */
export const ItemMember = ({ onPress, ...person }: ItemMemberProps) => {
  const { language } = useText();
  const open = useOpenPerson();
  const { picture, name, relation, gender, hospital } = cardOf(person, language);
  const rows = [
    [person.type === 'caregiver' ? 'myFamily.nameGiverMember' : 'myFamily.fullNameMember', name],
    ['myFamily.relationMember', relation],
    ['myFamily.genderMember', gender],
    ['myFamily.nameHospitalMember', hospital],
  ];
  return (
    <Press dim={0.5} onPress={onPress ?? (() => open(person))}>
      <Cards.Default customStyle={styles.card}>
        <Images.Default src={picture} srcError={MARK} resizeMode="contain" customStyle={styles.picture} />
        <View style={styles.rows}>
          {rows.map(([label, value], index) => (
            <View key={label} style={styles.row}>
              <Typography.Default title={label} size={SIZE.S20} color={GRAY.DIM_GRAY} />
              <Typography.Default
                title={value}
                size={SIZE.S20}
                fontFamily={FAMILY.BOLD}
                color={index ? GRAY.DARK_SHADE : BLUE.CERULEAN}
                customStyle={styles.value}
              />
            </View>
          ))}
        </View>
        <Onward />
      </Cards.Default>
    </Press>
  );
};
