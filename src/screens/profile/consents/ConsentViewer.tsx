import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header } from '@/components/Header';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { paddingHorizontal: EDGE, paddingTop: 16 },
});

/** Shows a document that another screen asks about. */
export const ConsentViewer = ({ record, title }: { record?: ConsentRecord; title?: string | null }) => {
  const { language } = useText();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Header.Default isBack title={textOf(record, 'name', language)} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 50 }]}>
        <ConsentDocument record={record} title={title} />
      </ScrollView>
    </View>
  );
};
