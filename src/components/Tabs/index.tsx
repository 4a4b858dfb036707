import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { type SceneRendererProps, TabView } from 'react-native-tab-view';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Typography } from '../Typography';

export interface Tab {
  key: string;
  title: string;
  content: ReactNode;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: STYLES.GRAY.GAINSBORO_PASTEL,
    backgroundColor: STYLES.WHITE.WHITE,
  },
  tab: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', padding: 8 },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: -1,
    height: 3,
    borderRadius: 2,
    backgroundColor: STYLES.ORANGE.YELLOW,
  },
});

interface BarProps extends Pick<SceneRendererProps, 'position' | 'layout' | 'jumpTo'> {
  tabs: Tab[];
  open: number;
}

const Bar = ({ tabs, open, position, layout, jumpTo }: BarProps) => {
  const width = layout.width / tabs.length;
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map(({ key, title }, index) => (
        <Press key={key} role="tab" aria-selected={index === open} onPress={() => jumpTo(key)} style={styles.tab}>
          <Typography.Default
            title={title}
            size={STYLES.SIZE.S21}
            fontFamily={STYLES.FAMILY.BOLD}
            color={index === open ? STYLES.BLUE.CERULEAN : STYLES.GRAY.DIM_GRAY}
            textAlign="center"
          />
        </Press>
      ))}
      <Animated.View
        style={[styles.indicator, { width, transform: [{ translateX: Animated.multiply(position, width) }] }]}
      />
    </View>
  );
};

/** Pages side by side that a press on their names or a sideways finger changes. They fill the rest of the screen. */
export const Tabs = ({ tabs, onChange }: { tabs: Tab[]; onChange?: (key: string) => void }) => {
  const [index, setIndex] = useState(0);
  const change = (next: number) => {
    setIndex(next);
    onChange?.(tabs[next].key);
  };
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={change}
      renderTabBar={(props) => <Bar {...props} tabs={tabs} open={index} />}
      renderScene={({ route }) => route.content}
      initialLayout={{ width: STYLES.DIMENSIONS_WIDTH }}
    />
  );
};
