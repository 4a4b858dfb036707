import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { HospitalLogos } from '@/screens/shared/forms';
import { BrevantCard } from './BrevantCard';
import { useMyMember } from './useMyMember';

const MyMember = () => {
  const { card, hasNoCard, hasFailed, fetchMemberCard, openPrivileges } = useMyMember();
  return (
    <Page
      title="member.memberCard"
      of={{ hasFailed, reload: fetchMemberCard }}
      instead={hasNoCard && <Cards.NotFound textLine1="common.error.exception_notFoundMemberCard" />}
      // The loading modal shows that it runs.
      refreshControl={<PullToRefresh refreshing={false} onRefresh={fetchMemberCard} />}
    >
      {!!card && (
        <>
          <BrevantCard {...card} />
          <HospitalLogos />
          <Typography.Default
            title="member.description"
            size={STYLES.SIZE.S22}
            color={STYLES.GRAY.DARK_SHADE}
            textAlign="center"
          />
          <Buttons.DefaultButton title="member.buttonMemberBrevant" onPress={openPrivileges} />
        </>
      )}
    </Page>
  );
};

export default MyMember;
