import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { MenuList } from '@/components/MenuList/index';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { Labelled } from '@/screens/shared/records';
import type { Giver } from '@/services/types/family';
import { textOf } from '@/utils/textOf';
import { NotConsentedCard } from '../components/NotConsentedCard';
import { PersonPicture } from '../components/PersonPicture';
import { RemoveLink } from '../components/RemoveLink';
import { isFamilyConsented } from '../familyConsent';
import { useInformationCaregiver } from './useInformationCaregiver';

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 14, padding: 16 },
  facts: { flex: 1, gap: 4 },
  terms: { gap: 12 },
});

const GENDERS: Partial<Record<string, string>> = { male: 'common.gender.male', female: 'common.gender.female' };

const CaregiverCard = ({ giver }: { giver: Giver }) => {
  const { t, language } = useText();
  const { giver_relation: relation, giver_user } = giver;
  const gender = GENDERS[giver_user?.profile?.gender ?? ''];
  return (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      <PersonPicture profile={giver_user?.profile} width={43} height={45} />
      <View style={styles.facts}>
        <Labelled
          label="myFamily.nameGiverMember"
          value={[giver.giver_firstname || '-', giver.giver_lastname].filter(Boolean).join(' ')}
        />
        <Labelled
          label="myFamily.relationMember"
          value={relation?.type === 'other' ? giver.giver_relation_other : textOf(relation, 'name', language)}
        />
        <Labelled label="myFamily.genderMember" value={gender && t(gender)} />
      </View>
    </Cards.Default>
  );
};

type Caregiver = ReturnType<typeof useInformationCaregiver>;

const Consent = ({ consent, openConsent }: Caregiver) => {
  if (consent.hasFailed) return <LoadFailed onRetry={consent.reload} />;
  // Nobody is asked to agree who may have agreed already.
  if (!consent.data) return null;
  if (!isFamilyConsented(consent.data)) {
    return (
      <NotConsentedCard text="myFamily.notAcceptConsent">
        <Buttons.DefaultButton title="myFamily.consentInfoCaregivers" onPress={openConsent} ph={24} />
      </NotConsentedCard>
    );
  }
  return (
    <View style={styles.terms}>
      <Typography.LineText
        title="myProfile.termsConditions.title"
        size={STYLES.SIZE.S24}
        fontFamily={STYLES.FAMILY.BOLD}
      />
      <MenuList
        list={[
          { title: 'myProfile.termsConditions.menu.healthConsentFamily', icon: Icons.Shield, onPress: openConsent },
        ]}
      />
    </View>
  );
};

/** Somebody who looks after the user, and whether he or she may see the health records. */
const InformationCaregiver = () => {
  const caregiver = useInformationCaregiver();
  const { giver, giverId, canRemove } = caregiver;
  return (
    <Page
      header={<HospitalHeader owner={{ isMember: true, hospital: giver.data?.patient?.account ?? undefined }} />}
      of={giver}
      instead={
        !giver.data &&
        !giver.isLoading && (
          <Cards.NotFound textLine1={giver.data === null ? 'app.gone.caregiver' : 'common.notFoundData'} />
        )
      }
      gap={24}
    >
      {!!giver.data && (
        <>
          <CaregiverCard giver={giver.data} />
          <Consent {...caregiver} />
          {canRemove && <RemoveLink title="common.button.deleteGiver" of={{ giverId }} />}
        </>
      )}
    </Page>
  );
};

export default InformationCaregiver;
