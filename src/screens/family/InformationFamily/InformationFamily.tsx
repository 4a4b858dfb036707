import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { handleDisplayName } from '@/screens/shared/display';
import { Page } from '@/screens/shared/Page';
import { WideButton } from '@/screens/shared/records';
import { CheckupCard, PICTURE } from '@/screens/shared/records/CheckupCard';
import { NotConsentedCard } from '../components/NotConsentedCard';
import { PersonPicture } from '../components/PersonPicture';
import { RemoveLink } from '../components/RemoveLink';
import { MemberCard } from './MemberCard';
import { MemberTiles } from './MemberTiles';
import { useInformationFamily } from './useInformationFamily';

const Records = ({
  memberId,
  member,
  hasConsentFailed,
  reloadHealth,
  isWaiting,
  checkup,
  open,
  openConsent,
}: ReturnType<typeof useInformationFamily>) => (
  <>
    <Typography.LineText title="My Health" size={STYLES.SIZE.S28} fontFamily={STYLES.FAMILY.BOLD} />
    <CheckupCard
      {...checkup}
      picture={<PersonPicture profile={member?.member_user?.profile} width={PICTURE} height={PICTURE} />}
    />
    {hasConsentFailed && <LoadFailed onRetry={reloadHealth} />}
    <MemberTiles open={open} isWaiting={isWaiting} withoutHealth={hasConsentFailed} />
    <WideButton icon={<Icons.Shield width={26} height={26} />} title="myFamily.consentSee" onPress={openConsent} />
    <RemoveLink title="common.button.deleteMember" of={{ memberId }} />
  </>
);

/** Somebody for whom the user acts, and the way to everything that he or she shares. */
const InformationFamily = () => {
  const details = useInformationFamily();
  const { member, hasFailed, reload, isShared, isGone, openPoints } = details;
  return (
    <Page
      title="myFamily.detailsMember"
      // The card with the name scrolls away, and the way to let the member go stands at the end.
      detail={handleDisplayName(undefined, member?.member_user)}
      of={{ hasFailed, reload }}
      gap={20}
    >
      {!!member && <MemberCard member={member} onPoints={openPoints} />}
      {isShared && <Records {...details} />}
      {(isGone || (!!member && !isShared)) && <NotConsentedCard text="myFamily.notAcceptConsentFamily" />}
    </Page>
  );
};

export default InformationFamily;
