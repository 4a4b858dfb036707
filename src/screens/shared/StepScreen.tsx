import type { ReactElement, ReactNode } from 'react';
import { KeyboardAvoidingView, type RefreshControlProps, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { BottomBar } from '@/components/BottomBar';
import { Header } from '@/components/Header';
import { isSecondTap } from '@/components/Header/BackArrow';
import { Progress } from '@/components/Progress';
import { EDGE, STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const { WHITE } = STYLES;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { backgroundColor: WHITE.WHITE },
  content: { flexGrow: 1, padding: EDGE, gap: 16 },
  area: { flex: 1 },
});

export interface StepScreenProps {
  /** "Step 2", small above the title. */
  step?: string;
  title?: string;
  /** How far the booking has come, from 0 to 1. */
  progress?: number;
  /** What the back arrow and the phone's back key do; without it, they leave the screen. */
  onBack?: () => void;
  /** Stands between the header and the content, and does not scroll. */
  top?: ReactNode;
  /** The next step. It stays in sight at the bottom. */
  footer?: ReactNode;
  /** The content is a list that scrolls by itself; give it `listContent` as its `contentContainerStyle`. */
  isList?: boolean;
  /** Lets the picture show that the screen lies on. */
  isTransparent?: boolean;
  refreshControl?: ReactElement<RefreshControlProps>;
  children?: ReactNode;
}

/** What all steps of a booking share. */
export const StepScreen = (props: StepScreenProps) => {
  const { step, title, progress, footer, children } = props;
  const { bottom } = useSafeAreaInsets();
  const { goBack: leave } = useAppNavigation();
  const back = () => {
    if (!isSecondTap()) (props.onBack ?? leave)();
  };
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.screen, !props.isTransparent && styles.ground]}>
      {/* The phone's own back key does what the arrow does. */}
      {!!props.onBack && <AndroidBackControl action={props.onBack} />}
      <Header.Default isBack onPress={back} transparent={props.isTransparent} step={step} title={title} />
      {progress !== undefined && <Progress.Bar progress={progress} />}
      {props.top}
      {props.isList ? (
        <View style={styles.area}>{children}</View>
      ) : (
        <ScrollView
          style={styles.area}
          contentContainerStyle={[styles.content, !footer && { paddingBottom: Math.max(bottom, EDGE) }]}
          keyboardShouldPersistTaps="handled"
          refreshControl={props.refreshControl}
        >
          {children}
        </ScrollView>
      )}
      {!!footer && <BottomBar isTransparent={props.isTransparent}>{footer}</BottomBar>}
    </KeyboardAvoidingView>
  );
};

/** For lists: clear of the screen's edges and of the phone's lower bar. */
export const listContent = { flexGrow: 1, padding: EDGE, paddingBottom: 40 } as const;
