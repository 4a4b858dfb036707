import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { AcceptOrDecline } from './AcceptOrDecline';
import { ReadOn } from './ReadOn';
import { useReadToEnd } from './useReadToEnd';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  document: { paddingHorizontal: EDGE, paddingVertical: 16 },
  failed: { flex: 1, justifyContent: 'center', padding: EDGE },
});

interface TermsPageProps {
  term?: ConsentRecord;
  hasFailed: boolean;
  onRetry: () => unknown;
  onAccept: () => unknown;
  onDecline: () => unknown;
  /** Draws the document; the given properties go to the view that holds its text alone. */
  children: (textProps: ViewProps) => ReactNode;
}

/** Terms that are read to their end and then answered. */
export const TermsPage = ({ term, hasFailed, onRetry, onAccept, onDecline, children }: TermsPageProps) => {
  const { language } = useText();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <View style={styles.ground}>
      <AndroidBackControl />
      <Header.Default isBack title={textOf(term, 'name', language)} />
      {hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed onRetry={onRetry} />
        </View>
      ) : (
        <ScrollView {...scrollProps} contentContainerStyle={styles.document}>
          {children(documentProps)}
        </ScrollView>
      )}
      {!!term && !hasFailed && !isRead && <ReadOn />}
      <AcceptOrDecline canAccept={isRead && !!term} canDecline={isRead} onAccept={onAccept} onDecline={onDecline} />
    </View>
  );
};
