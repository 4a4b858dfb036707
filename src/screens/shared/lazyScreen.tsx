import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { crashReports } from '@/platform/crashReports';
import { type Lazy, lazyView } from '@/utils/lazy';
import { useAppNavigation } from '@/utils/navigation';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  failure: { flex: 1, justifyContent: 'center', padding: 32, gap: 24 },
});

/** Many screens have no other way back than the arrow that has broken with them. */
const Failure = ({ retry }: { retry: () => void }) => {
  const navigation = useAppNavigation();
  // With nothing beneath, the app starts anew: whoever was still locked out stays so.
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : navigation.reset(ROUTER_PATH.STARTER));
  return (
    <View style={styles.ground}>
      <Header.Default isBack onPress={leave} />
      <View style={styles.failure}>
        <Typography.Default title="common.error.exception" size={STYLES.SIZE.S24} textAlign="center" />
        <Typography.Default title="common.error.tryAgain" textAlign="center" />
        <Buttons.DefaultButton title="app.retry" onPress={retry} />
      </View>
    </View>
  );
};

/** A screen breaks alone. In a browser its code comes over the network, too, and the network may be gone. */
class Boundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error) {
    void crashReports.recordError(error);
  }

  retry = () => this.setState({ failed: false });

  render() {
    return this.state.failed ? <Failure retry={this.retry} /> : this.props.children;
  }
}

/** A screen whose code loads when it first opens, so that the start costs the same however many there are. */
export const lazyScreen = (load: () => Promise<{ default: ComponentType }>): Lazy<object> => {
  const Screen = lazyView<object>(async () => (await load()).default, <View style={styles.ground} />);
  const Guarded = (props: object) => (
    <Boundary>
      <Screen {...props} />
    </Boundary>
  );
  return Object.assign(Guarded, { load: Screen.load });
};
