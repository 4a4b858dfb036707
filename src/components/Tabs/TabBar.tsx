import { Animated, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Typography } from '../Typography';

export interface TabName {
  key: string;
  title: string;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: STYLES.GRAY.GAINSBORO_PASTEL,
    backgroundColor: STYLES.WHITE.WHITE,
  },
  tab: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 4,
  },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: -1,
    height: 3,
    borderRadius: 2,
    backgroundColor: STYLES.ORANGE.YELLOW,
  },
});

interface TabBarProps {
  tabs: TabName[];
  /** The place of the one that is open. */
  open: number;
  onOpen: (key: string) => void;
  /** Where the line stands while a finger moves the pages. */
  position?: Animated.AnimatedInterpolation<number>;
  width?: number;
}

export const TabBar = ({ tabs, open, onOpen, position, width = STYLES.DIMENSIONS_WIDTH }: TabBarProps) => {
  const share = width / tabs.length;
  const translateX = position ? Animated.multiply(position, share) : open * share;
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map(({ key, title }, index) => (
        <Press key={key} role="tab" aria-selected={index === open} onPress={() => onOpen(key)} style={styles.tab}>
          <Typography.Default
            title={title}
            size={tabs.length > 3 ? STYLES.SIZE.S19 : STYLES.SIZE.S21}
            fontFamily={STYLES.FAMILY.BOLD}
            color={index === open ? STYLES.BLUE.CERULEAN : STYLES.GRAY.DIM_GRAY}
            textAlign="center"
          />
        </Press>
      ))}
      <Animated.View style={[styles.indicator, { width: share, transform: [{ translateX }] }]} />
    </View>
  );
};
