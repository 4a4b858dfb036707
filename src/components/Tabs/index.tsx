import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { STYLES } from '@/constants/styles';
import { TabBar, type TabName } from './TabBar';

export interface Tab extends TabName {
  content: ReactNode;
}

/** Else a browser scrolls the pages sideways when something on them gets the focus. */
const steady = Platform.OS === 'web' ? ({ overflow: 'clip' } as object) : undefined;

/**
 * Pages side by side that a press on their names or a sideways finger changes. They fill the rest of the screen.
 * `first` is the key of the one that shows at first; a change of it turns to another.
 */
export const Tabs = ({ tabs, first, onChange }: { tabs: Tab[]; first?: string; onChange?: (key: string) => void }) => {
  const wanted = Math.max(
    0,
    tabs.findIndex(({ key }) => key === first),
  );
  const [index, setIndex] = useState(wanted);
  const [followed, setFollowed] = useState(first);
  if (first !== followed) {
    setFollowed(first);
    setIndex(wanted);
  }
  const change = (next: number) => {
    setIndex(next);
    onChange?.(tabs[next].key);
  };
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={change}
      renderTabBar={({ position, jumpTo }) => <TabBar tabs={tabs} open={index} onOpen={jumpTo} position={position} />}
      renderScene={({ route }) => route.content}
      initialLayout={{ width: STYLES.DIMENSIONS_WIDTH }}
      style={steady}
    />
  );
};
