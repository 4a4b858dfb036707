import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { EDGE, STYLES } from '@/constants/styles';
import { AcceptChoice } from '@/screens/shared/consents/AcceptOrDecline';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { ReadOn } from '@/screens/shared/consents/ReadOn';
import { useReadToEnd } from '@/screens/shared/consents/useReadToEnd';
import { useTermOfUse } from './useTermOfUse';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  scroll: { flex: 1 },
  content: { paddingHorizontal: EDGE, paddingVertical: 16 },
  failed: { flex: 1, justifyContent: 'center', padding: EDGE },
});

/** The terms of use, to be read to their end and answered anew. Who declines can't stay signed in. */
const TermOfUse = () => {
  const { record, hasFailed, getConsentTerm, accepts, setAccepts, updateConsentTerm } = useTermOfUse();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <View style={styles.page}>
      <Header.Default isBack title="myProfile.termsConditions.termsOfService.title" />
      {hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed onRetry={getConsentTerm} />
        </View>
      ) : (
        <ScrollView {...scrollProps} bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
          {!!record && <ConsentDocument record={record} textProps={documentProps} />}
        </ScrollView>
      )}
      {!!record && !hasFailed && !isRead && <ReadOn />}
      <BottomBar>
        <AcceptChoice accepts={accepts} onChange={setAccepts} disabled={!record} />
        <Buttons.DefaultButton
          title="common.button.confirm"
          disabled={!isRead || accepts === undefined}
          onPress={updateConsentTerm}
        />
      </BottomBar>
    </View>
  );
};

export default TermOfUse;
