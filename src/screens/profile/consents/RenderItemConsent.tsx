import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { ConsentCode } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  names: { flex: 1 },
});

interface RenderItemConsentProps {
  item: ConsentCode;
  isFirst: boolean;
  toggleCheck: (isApproved: boolean) => void;
}

/** One kind of health records, in both languages, and whether it may be shown. */
export const RenderItemConsent = ({ item, isFirst, toggleCheck }: RenderItemConsentProps) => {
  const { language } = useText();
  return (
    <View style={[styles.item, !isFirst && styles.divided]}>
      <View style={styles.names}>
        <Typography.Default
          title={textOf(item, 'name', 'th')}
          size={SIZE.S21}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
        />
        {!!item.name_th && <Typography.Default title={item.name_en} size={SIZE.S20} color={GRAY.DARK_SHADE} />}
      </View>
      <ToggleSwitch.Circle
        isToggle={item.is_approved === true}
        setIsToggle={toggleCheck}
        accessibilityLabel={textOf(item, 'name', language) ?? undefined}
      />
    </View>
  );
};
