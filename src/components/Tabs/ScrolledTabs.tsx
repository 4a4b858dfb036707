import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Tab } from '.';
import { TabBar } from './TabBar';

/** On a lower window even the header scrolls away. */
const TALL = 700;

const styles = StyleSheet.create({ ground: { flex: 1 } });

interface ScrolledTabsProps {
  header: ReactNode;
  /** Between the header and the tabs. */
  above: ReactNode;
  tabs: Tab[];
  /** The key of the one that shows at first. */
  first?: string;
}

/** Fills the screen. What stands above the tabs scrolls away with the page; their names stay in sight. */
export const ScrolledTabs = ({ header, above, tabs, first }: ScrolledTabsProps) => {
  const insets = useSafeAreaInsets();
  const isTall = useWindowDimensions().height >= TALL;
  const [open, setOpen] = useState(first);
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === open),
  );

  const scroll = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const height = useRef(0);
  const change = (key: string) => {
    setOpen(key);
    // The other page shows from its beginning.
    if (scrolled.current > height.current) scroll.current?.scrollTo({ y: height.current, animated: false });
  };

  return (
    <SafeAreaInsetsContext value={isTall ? insets : { ...insets, top: 0 }}>
      <View style={[styles.ground, { paddingTop: isTall ? 0 : insets.top }]}>
        {isTall && header}
        <ScrollView
          ref={scroll}
          stickyHeaderIndices={[1]}
          onScroll={({ nativeEvent }) => {
            scrolled.current = nativeEvent.contentOffset.y;
          }}
          scrollEventThrottle={16}
        >
          <View
            onLayout={({ nativeEvent }) => {
              height.current = nativeEvent.layout.height;
            }}
          >
            {!isTall && header}
            {above}
          </View>
          <View>
            <TabBar tabs={tabs} open={index} onOpen={change} />
          </View>
          <View style={{ paddingBottom: insets.bottom }}>{tabs[index].content}</View>
        </ScrollView>
      </View>
    </SafeAreaInsetsContext>
  );
};
