import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { List, type ListProps } from '@/components/base/List';
import { BottomBar } from '@/components/BottomBar';
import { EDGE } from '@/constants/styles';

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
});

/** Whether something stands below what scrolls, and keeps clear of the phone's lower edge itself. */
export const HasFooter = createContext(false);

/** For the content of everything that scrolls on a screen: its edge, and the room below. */
export const useContentStyle = () => {
  const { bottom } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext);
  // A tab that hides the tab bar has one of no height.
  const covered = useContext(HasFooter) ? 0 : Math.max(tabBar ?? 0, bottom);
  return { flexGrow: 1, padding: EDGE, paddingBottom: covered + EDGE };
};

interface ContentProps extends ScrollViewProps {
  /** Between the parts. */
  gap?: number;
  ref?: Ref<ScrollView>;
}

/** What scrolls on a screen. `Page` brings one; each of several pages side by side needs its own. */
export const Content = ({ gap = 16, contentContainerStyle, ...props }: ContentProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    {...props}
    contentContainerStyle={StyleSheet.flatten([useContentStyle(), { gap }, contentContainerStyle])}
  />
);

/** The same for a list of any length. */
export const ContentList = <Item,>({ contentContainerStyle, ...props }: ListProps<Item>) => (
  <List
    keyboardShouldPersistTaps="handled"
    {...props}
    contentContainerStyle={StyleSheet.flatten([useContentStyle(), contentContainerStyle])}
  />
);

/** Stands in the middle of the room that the content leaves. */
export const Middle = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.middle, style]} />;

interface FootedProps {
  /** The next step. It stays in sight. */
  footer?: ReactNode;
  /** Lets the picture show that the screen lies on. */
  isTransparent?: boolean;
  children?: ReactNode;
}

/** What scrolls, and what stands below it. `Page` brings it; a page whose steps differ in that has one in each. */
export const Footed = ({ footer, isTransparent, children }: FootedProps) => (
  <>
    <HasFooter value={!!footer}>{children}</HasFooter>
    {!!footer && <BottomBar isTransparent={isTransparent}>{footer}</BottomBar>}
  </>
);
