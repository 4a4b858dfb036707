import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Profile } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';
import { type ProfileInfoRow, profileRows } from './profileRows';

const { FAMILY, GRAY, SIZE } = STYLES;
const PEN = 22;

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  // What doesn't fit beside its label stands below it: a number or an e-mail address reads best unbroken.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  // Without the least width an address longer than a line would not break.
  value: { flexShrink: 1, minWidth: 0, marginLeft: 'auto' },
  end: { width: PEN },
});

const Content = ({ row, isFirst }: { row: ProfileInfoRow; isFirst: boolean }) => (
  <>
    <View style={styles.texts}>
      <Typography.Default title={row.label} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default
        title={row.value}
        size={SIZE.S21}
        fontFamily={isFirst ? FAMILY.BOLD : FAMILY.REGULAR}
        color={GRAY.DARK_SHADE}
        textAlign="right"
        customStyle={styles.value}
      />
    </View>
    <View style={styles.end}>{row.is_edit && <Icons.EditPen width={PEN} height={PEN} />}</View>
  </>
);

/** What the person has told about himself or herself. A row with a pen opens its form. */
export const DetailsProfile = ({ profile, isProven }: { profile: Profile; isProven: boolean }) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      {profileRows(profile, language, isProven).map((row, index) => {
        const style = [styles.row, index > 0 && styles.divided];
        const content = <Content row={row} isFirst={!index} />;
        if (!row.is_edit) {
          return (
            <View key={row.key} style={style}>
              {content}
            </View>
          );
        }
        return (
          <Press
            key={row.key}
            style={style}
            onPress={() => navigate(ROUTER_PATH.MYPROFILE_STACK.PROFILE_EDIT, { type: row.key })}
          >
            {content}
          </Press>
        );
      })}
    </Cards.Default>
  );
};
