import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageBackground } from '@/components/base/ImageBackground';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { CheckupCard } from '@/screens/shared/records/CheckupCard';
import { RecordTiles } from '@/screens/shared/records/RecordTiles';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useGate } from './useGate';
import { useMyHealthHome } from './useMyHealthHome';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { paddingHorizontal: 20, gap: 20 },
});

const Records = ({ showConsent }: { showConsent: () => void }) => {
  const { consent, mayOpen, press, checkup } = useMyHealthHome(showConsent);
  const { top } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  const { isShown, ...card } = checkup;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingTop: top + 20, paddingBottom: tabBar + 32 }]}
    >
      <Typography.LineText title="My Health" size={STYLES.SIZE.S28} fontFamily={STYLES.FAMILY.BOLD} />
      {isShown && <CheckupCard {...card} locked={consent.isKnown ? 'app.consentMissing' : undefined} />}
      {consent.hasFailed ? (
        <LoadFailed onRetry={consent.reload} />
      ) : (
        <RecordTiles mayOpen={mayOpen} isWaiting={!consent.isKnown} onPress={press} />
      )}
    </ScrollView>
  );
};

/** The tab of the health records. Until the gate has opened nothing of them is asked for or drawn. */
const MyHealthHome = () => {
  const { isOpen, showConsent } = useGate();
  const { user } = useAppSelector(userState);
  return (
    <View style={styles.ground}>
      <ImageBackground
        source={require('@/assets/images/mock/BgMyHealth.png')}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      >
        {/* Another person finds nothing of the last one. */}
        {isOpen && <Records key={user.uuid} showConsent={showConsent} />}
      </ImageBackground>
    </View>
  );
};

export default MyHealthHome;
