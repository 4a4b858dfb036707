import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/app/controls/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { htmlParagraph } from '@/utils/htmlModels';
import { HospitalLogos } from '../components';
import { HeaderCustom } from './HeaderCustom';
import { useConSent } from './useConSent';
import { useReadToEnd } from './useReadToEnd';

const EDGE = 24;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  document: { paddingHorizontal: EDGE, paddingVertical: 16, gap: 12 },
  retry: { flex: 1, justifyContent: 'center', paddingHorizontal: EDGE },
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

/** The terms of use, to be read to their end and answered. */
const ConSent = () => {
  const { language } = useText();
  const { bottom } = useSafeAreaInsets();
  const { term, hasFailed, getConsentTerm, onSubmitConsent, decline } = useConSent();
  const { isRead, scrollProps, documentProps } = useReadToEnd();
  return (
    <View style={styles.ground}>
      <AndroidBackControl />
      <HeaderCustom title={term?.[`name_${language}`]} />
      {hasFailed ? (
        <View style={styles.retry}>
          <Buttons.DefaultButton title="common.error.tryAgain" onPress={getConsentTerm} />
        </View>
      ) : (
        <ScrollView {...scrollProps} contentContainerStyle={styles.document}>
          {!!term && (
            <>
              <HospitalLogos />
              <View {...documentProps}>
                <Html
                  html={htmlParagraph(term.document?.[`body_${language}`], '<br>')}
                  contentWidth={STYLES.DIMENSIONS_WIDTH - 2 * EDGE}
                />
              </View>
            </>
          )}
        </ScrollView>
      )}
      <View style={[styles.answers, { paddingBottom: Math.max(bottom, EDGE) }]}>
        <View style={styles.decline}>
          <Buttons.OutlineButton title="login.buttonNoAccept" onPress={decline} disabled={!isRead} />
        </View>
        <View style={styles.accept}>
          <Buttons.DefaultButton title="login.buttonConsent" onPress={onSubmitConsent} disabled={!isRead} />
        </View>
      </View>
    </View>
  );
};

export default ConSent;
