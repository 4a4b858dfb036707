import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Mark } from '@/components/Checkbox/Mark';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Badge } from './Badge';
import type { LoginGroup } from './mergeLogins';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAYE5 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
});

interface CustomRadioButtonProps {
  login: LoginGroup['logins'][number];
  /** One of the logins of the method with which the person signed in. */
  isCurrent: boolean;
  isFirst: boolean;
  isOnly: boolean;
  isChosen: boolean;
  onChoose: () => void;
}

export const CustomRadioButton = (props: CustomRadioButtonProps) => {
  const { login, isCurrent, isFirst, isOnly, isChosen, onChoose } = props;
  return (
    <Press role="radio" aria-checked={isChosen} onPress={onChoose} style={[styles.row, !isFirst && styles.divided]}>
      <View style={styles.texts}>
        <Typography.Default
          size={SIZE.S20}
          fontFamily={FAMILY.MEDIUM}
          color={GRAY.DARK_SHADE}
          customStyle={{ maxWidth: '100%' }}
        >
          {login.provider_name || login.provider_id}
        </Typography.Default>
        {isCurrent ? <Badge isQuiet text="บัญชีที่ใช้เข้าสู่ระบบ" /> : login.is_primary && <Badge text="บัญชีที่ใช้อยู่" />}
      </View>
      {!(isCurrent && isOnly) && (
        <Mark
          type="radio"
          value={isChosen}
          fillColor={WHITE.WHITE}
          borderColor={isChosen ? ORANGE.YELLOW : GRAY.SILVER}
          tintColor={ORANGE.YELLOW}
        />
      )}
    </Press>
  );
};
