import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { lazyView } from '@/utils/lazy';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  failure: { flex: 1, backgroundColor: STYLES.WHITE.WHITE, justifyContent: 'center', padding: 32, gap: 24 },
});

/** In a browser a screen's code comes over the network, and the network may be gone. */
class LoadFailure extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  retry = () => this.setState({ failed: false });

  render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.failure}>
        <Typography.Default title="common.error.exception" size={STYLES.SIZE.S24} textAlign="center" />
        <Typography.Default title="common.error.tryAgain" textAlign="center" />
        <Buttons.DefaultButton title="app.retry" onPress={this.retry} />
      </View>
    );
  }
}

/** A screen whose code loads when it first opens, so that the start costs the same however many there are. */
export const lazyScreen = (load: () => Promise<{ default: ComponentType }>): ComponentType => {
  const Screen = lazyView<object>(async () => (await load()).default, <View style={styles.ground} />);
  const Lazy = (props: object) => (
    <LoadFailure>
      <Screen {...props} />
    </LoadFailure>
  );
  return Lazy;
};
