import { useState } from 'react';
import { Animated, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Press } from '../base/Press';
import { Typography } from '../Typography';

export interface TabName {
  key: string;
  title: string;
  disabled?: boolean;
}

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;

const LINE = 100;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: GRAY.GAINSBORO_PASTEL,
    backgroundColor: WHITE.WHITE,
  },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 2,
  },
  /** Names of several words make room for it. */
  word: { flexShrink: 0, paddingHorizontal: 6 },
  line: {
    position: 'absolute',
    left: -LINE / 2,
    bottom: -1,
    width: LINE,
    height: 4,
    borderRadius: 4,
    backgroundColor: ORANGE.YELLOW,
  },
});

interface TabBarProps {
  tabs: TabName[];
  /** The place of the one that is open. */
  open: number;
  onOpen: (key: string) => void;
  /** Between which tabs a finger holds the pages. */
  position?: Animated.AnimatedInterpolation<number>;
}

const colorOf = (isOpen: boolean, disabled?: boolean) => {
  if (disabled) return GRAY.GRAY65;
  return isOpen ? GRAY.DARK_SHADE : GRAY.DIM_GRAY;
};

/** Moved and stretched, for only that can follow a finger. */
const Line = ({ places, open, position }: { places: LayoutRectangle[] } & Pick<TabBarProps, 'open' | 'position'>) => {
  const at = (values: number[]) =>
    position && values.length > 1
      ? position.interpolate({ inputRange: values.map((_, index) => index), outputRange: values })
      : values[open];
  const translateX = at(places.map(({ x, width }) => x + width / 2));
  const scaleX = at(places.map(({ width }) => width / LINE));
  return <Animated.View style={[styles.line, { transform: [{ translateX }, { scaleX }] }]} />;
};

const isOneWord = (text: string) => /^[!-~]+$/.test(text);

/** The names of pages, with a line under the open one. A long name gets more room than a short one. */
export const TabBar = ({ tabs, open, onOpen, position }: TabBarProps) => {
  const { t } = useText();
  const [measured, setMeasured] = useState<Record<string, LayoutRectangle>>({});
  const places = tabs.flatMap(({ key }) => measured[key] ?? []);
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map(({ key, title, disabled }, index) => (
        <Press
          key={key}
          role="tab"
          aria-selected={index === open}
          disabled={disabled}
          onPress={() => onOpen(key)}
          onLayout={({ nativeEvent: { layout } }) => setMeasured((others) => ({ ...others, [key]: layout }))}
          style={[styles.tab, isOneWord(t(title)) && styles.word]}
        >
          <Typography.Default
            title={title}
            size={tabs.length > 3 ? SIZE.S19 : SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={colorOf(index === open, disabled)}
            textAlign="center"
          />
        </Press>
      ))}
      {places.length === tabs.length && <Line places={places} open={open} position={position} />}
    </View>
  );
};
