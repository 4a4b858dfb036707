import { ScrollView, StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ConsentDocument } from '@/screens/shared/consents/ConsentDocument';
import { useReadToEnd } from '@/screens/shared/consents/useReadToEnd';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ConsentAnswer } from './ConsentAnswer';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  scroll: { flex: 1 },
  content: { paddingHorizontal: EDGE, paddingVertical: 16 },
  empty: { flex: 1, justifyContent: 'center' },
});

/** What it means to let a caregiver see one's health records. The patient answers here; a caregiver only reads. */
const HealthConsentCaregivers = () => {
  const { consentFamilyData: record, memberId, onCancel, onConfirmConsent } = useParams<'HealthConsentCaregivers'>();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  const { language } = useText();
  const isReader = memberId !== undefined && memberId !== null && memberId !== '';
  return (
    <View style={styles.page}>
      <Header.Default isBack title={textOf(record, 'name', language)} />
      {record ? (
        <ScrollView {...scrollProps} bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
          <ConsentDocument record={record} textProps={documentProps} />
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Cards.NotFound textLine1="common.notFoundData" />
        </View>
      )}
      {!!record && !isReader && (
        <ConsentAnswer
          code={record.codes?.[0]}
          isRead={isRead}
          onAnswer={(isApproved) => (isApproved ? onConfirmConsent?.(true) : onCancel?.(false))}
        />
      )}
    </View>
  );
};

export default HealthConsentCaregivers;
