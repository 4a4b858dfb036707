import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { ConsentCode } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const styles = StyleSheet.create({
  item: { padding: 16, gap: 8 },
  divided: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GRAY95 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 40 },
  answer: { minHeight: 44, justifyContent: 'center' },
});

const ANSWERS = [
  { title: 'login.accept', value: true },
  { title: 'login.buttonNoAccept', value: false },
];

interface RenderItemPolicyProps {
  item: ConsentCode;
  isFirst: boolean;
  toggleCheck: (isApproved: boolean) => void;
}

/** One use of the person's data, with the two answers to it. */
export const RenderItemPolicy = ({ item, isFirst, toggleCheck }: RenderItemPolicyProps) => {
  const { language, t } = useText();
  const name = textOf(item, 'name', language) || '-';
  return (
    <View style={[styles.item, !isFirst && styles.divided]}>
      <Typography.Default title={name} size={STYLES.SIZE.S22} color={STYLES.GRAY.DARK_SHADE} textAlign="center" />
      <View style={styles.answers}>
        {ANSWERS.map(({ title, value }) => (
          <View key={title} style={styles.answer}>
            <Checkbox.Default
              type="checkbox"
              size={24}
              text={title}
              accessibilityLabel={`${t(title)}, ${name}`}
              value={item.is_approved === value}
              onPress={() => toggleCheck(value)}
              fontSize={STYLES.SIZE.S21}
              fontFamilyText={item.is_approved === value ? STYLES.FAMILY.BOLD : STYLES.FAMILY.REGULAR}
            />
          </View>
        ))}
      </View>
    </View>
  );
};
