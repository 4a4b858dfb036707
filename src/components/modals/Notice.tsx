import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useReadOut } from '@/components/base/useReadOut';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

export interface NoticeProps {
  icon?: ReactNode;
  title?: string | null;
  description?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** What the person can do about it. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  notice: { width: '100%', alignItems: 'center', gap: 12 },
  sheet: { width: '100%', paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24, gap: 20 },
  pair: { width: '100%', flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});

/** A picture, what has happened and what it means, in the middle of a sheet or card. */
export const Notice = ({ icon, title, description, titleStyle, descriptionStyle, children }: NoticeProps) => {
  useReadOut(title, description);
  return (
    <View style={styles.notice}>
      {icon}
      {!!title && <Typography.Heading title={title} textAlign="center" customStyle={titleStyle} />}
      {!!description && (
        <Typography.Default
          title={description}
          size={STYLES.SIZE.S21}
          color={STYLES.GRAY.DARK_SHADE}
          textAlign="center"
          customStyle={descriptionStyle}
        />
      )}
      {children}
    </View>
  );
};

/** The content of a sheet, away from its edges. */
export const SheetBody = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.sheet, style]}>{children}</View>
);

export const SheetTitle = ({ title }: { title: string }) => <Typography.Heading title={title} />;

export const SheetText = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={STYLES.SIZE.S21} color={STYLES.GRAY.DARK_SHADE} />
);

/** Two answers of equal width; the next step stands at the right. */
export const Pair = ({ left, right }: { left: ReactNode; right: ReactNode }) => (
  <View style={styles.pair}>
    <View style={styles.half}>{left}</View>
    <View style={styles.half}>{right}</View>
  </View>
);
