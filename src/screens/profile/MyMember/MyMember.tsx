import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { HospitalLogos } from '@/screens/shared/forms';
import { BrevantCard } from './BrevantCard';
import { useMyMember } from './useMyMember';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 20, gap: 28 },
  none: { flexGrow: 1, justifyContent: 'center', paddingBottom: 80 },
});

const MyMember = () => {
  const { card, hasNoCard, hasFailed, fetchMemberCard, openPrivileges } = useMyMember();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Header.Default isBack title="member.memberCard" />
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}
        // The loading modal shows that it runs.
        refreshControl={<PullToRefresh refreshing={false} onRefresh={fetchMemberCard} />}
      >
        {hasNoCard && (
          <View style={styles.none}>
            <Cards.NotFound textLine1="common.error.exception_notFoundMemberCard" />
          </View>
        )}
        {hasFailed && (
          <View style={styles.none}>
            <LoadFailed onRetry={fetchMemberCard} />
          </View>
        )}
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
      </ScrollView>
    </View>
  );
};

export default MyMember;
