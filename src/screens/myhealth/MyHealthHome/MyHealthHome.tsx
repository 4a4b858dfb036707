import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { CheckupCard } from '@/screens/shared/records/CheckupCard';
import { RecordTiles } from '@/screens/shared/records/RecordTiles';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useGate } from './useGate';
import { useMyHealthHome } from './useMyHealthHome';

const Records = ({ showConsent }: { showConsent: () => void }) => {
  const { consent, mayOpen, press, checkup } = useMyHealthHome(showConsent);
  const { isShown, ...card } = checkup;
  return (
    <>
      <Typography.LineText title="My Health" size={STYLES.SIZE.S28} fontFamily={STYLES.FAMILY.BOLD} />
      {isShown && <CheckupCard {...card} locked={consent.isKnown ? 'app.consentMissing' : undefined} />}
      {consent.hasFailed ? (
        <LoadFailed onRetry={consent.reload} />
      ) : (
        <RecordTiles mayOpen={mayOpen} isWaiting={!consent.isKnown} onPress={press} />
      )}
    </>
  );
};

/** The tab of the health records. Until the gate has opened nothing of them is asked for or drawn. */
const MyHealthHome = () => {
  const { isOpen, showConsent } = useGate();
  const { user } = useAppSelector(userState);
  return (
    <Page
      header={null}
      picture={
        <Image
          source={require('@/assets/images/mock/BgMyHealth.png')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      }
      gap={20}
      scroll={{ showsVerticalScrollIndicator: false }}
    >
      {/* Another person finds nothing of the last one. */}
      {isOpen && <Records key={user.uuid} showConsent={showConsent} />}
    </Page>
  );
};

export default MyHealthHome;
