import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/app/controls/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { HeaderCustom } from '@/screens/auth/ConSent/HeaderCustom';
import { useReadToEnd } from '@/screens/auth/ConSent/useReadToEnd';
import { ConsentDocument, EDGE } from '@/screens/profile/consents/ConsentDocument';
import { useText } from '@/lang';
import { TelemedicineTerms } from './TelemedicineTerms';
import { useConsent } from './useConsent';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { paddingHorizontal: EDGE, paddingVertical: 16 },
  failed: { flex: 1, justifyContent: 'center', padding: EDGE },
  answers: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: EDGE,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: STYLES.GRAY.GRAY95,
  },
  decline: { flex: 2 },
  accept: { flex: 3 },
});

/** The terms that link the account to the telemedicine service. */
const Consent = () => {
  const { language } = useText();
  const { bottom } = useSafeAreaInsets();
  const { term, hasFailed, getConsentTerm, isTelemedicine, onSubmitConsent, decline } = useConsent();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <View style={styles.ground}>
      <AndroidBackControl />
      <HeaderCustom title={term?.[`name_${language}`]} />
      {hasFailed ? (
        <View style={styles.failed}>
          <LoadFailed onRetry={getConsentTerm} />
        </View>
      ) : (
        <ScrollView {...scrollProps} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {isTelemedicine && <TelemedicineTerms {...documentProps} />}
          {!isTelemedicine && !!term && <ConsentDocument record={term} textProps={documentProps} />}
        </ScrollView>
      )}
      <View style={[styles.answers, { paddingBottom: Math.max(bottom, EDGE) }]}>
        <View style={styles.decline}>
          <Buttons.OutlineButton title="login.buttonNoAccept" onPress={decline} disabled={!isRead} />
        </View>
        <View style={styles.accept}>
          <Buttons.DefaultButton title="login.buttonConsent" onPress={onSubmitConsent} disabled={!isRead || !term} />
        </View>
      </View>
    </View>
  );
};

export default Consent;
