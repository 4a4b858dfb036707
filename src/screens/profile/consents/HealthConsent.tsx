import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Checkbox } from '@/components/Checkbox';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalLogos } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { modalPinMyHealth } from '@/store/modal';
import type { RootState } from '@/store/types';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { ConsentSentence } from './ConsentSentence';
import { RenderItemConsent } from './RenderItemConsent';
import { useConsentAnswer, useNextPage } from './useConsentAnswer';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  allText: { flex: 1 },
  policy: { padding: 16, borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
});

/** Which health records the app may show. */
const HealthConsent = () => {
  const { nextPage } = useParams<'HealthConsent'>();
  const { record, answers, hasFailed, load, answer, answerAll, save } = useConsentAnswer('health');
  const goOn = useNextPage(nextPage);
  const { navigate } = useAppNavigation();
  const { t } = useText();
  const [isAccepted, setAccepted] = useState(false);
  const isAll = answers.every(({ is_approved }) => is_approved === true);
  const askFirst = usePinFirst();
  const { getState } = useStore<RootState>();
  /** Opened with the records: the PIN that has opened them counts here too. */
  const [isBehindPin] = useState(() => modalPinMyHealth(getState()));
  const sharesMore = answers.some(
    ({ code, is_approved }) =>
      is_approved === true && !record?.codes?.some((known) => known.code === code && known.is_approved === true),
  );

  const updateConsentHealth = async () => {
    const reply = await save();
    if (!reply?.success) return;
    // The health records then ask for the newest answers.
    delete settings.health_consent;
    goOn();
  };

  const confirm = () => {
    const isOwner = isBehindPin && !!settings.my_health_verified;
    return sharesMore && !isOwner ? askFirst(updateConsentHealth) : updateConsentHealth();
  };

  return (
    <Page title="myProfile.termsConditions.healthPermission.title" of={{ hasFailed, reload: load }}>
      {!!record && (
        <>
          <HospitalLogos />
          <ConsentSentence
            title="myProfile.termsConditions.healthPermission.acceptData"
            condition="myProfile.termsConditions.healthPermission.condition"
            document="myProfile.termsConditions.healthPermission.consentElect"
            following="myProfile.termsConditions.healthPermission.followingTopics"
            onPress={() => navigate(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_DETAILS, { healthPolicy: record })}
          />
          <View style={styles.all}>
            <Typography.Default
              title="myProfile.termsConditions.healthPermission.agreeAllHealth"
              size={SIZE.S22}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
              customStyle={styles.allText}
            />
            <ToggleSwitch.Circle
              isToggle={isAll}
              setIsToggle={answerAll}
              accessibilityLabel={t('myProfile.termsConditions.healthPermission.agreeAllHealth')}
            />
          </View>
          <Typography.Heading rank="card" title="myProfile.termsConditions.healthPermission.agreeHealth" />
          <Cards.Default borderRadius={16}>
            {answers.map((item, index) => (
              <RenderItemConsent
                key={item.code}
                item={item}
                isFirst={!index}
                toggleCheck={(isApproved) => answer(item.code, isApproved)}
              />
            ))}
            <View style={styles.policy}>
              <Checkbox.Default
                type="checkbox"
                size={24}
                text="myProfile.isAcceptPolicy"
                value={isAccepted}
                onPress={() => setAccepted(!isAccepted)}
                fontSize={SIZE.S21}
              />
            </View>
          </Cards.Default>
          <Buttons.DefaultButton title="common.button.confirm" disabled={!isAccepted} onPress={confirm} />
        </>
      )}
    </Page>
  );
};

export default HealthConsent;
