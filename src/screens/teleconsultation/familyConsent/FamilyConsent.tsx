import { ScrollView, StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ItemMember } from '@/screens/shared/family/ItemMember';
import { textOf } from '@/utils/textOf';
import { useFamilyConsent } from './useFamilyConsent';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flexGrow: 1, gap: 24, padding: 20, paddingBottom: 40 },
  empty: { justifyContent: 'center' },
  group: { gap: 12 },
});

/** Which caregivers may see the person's health records, hospital by hospital. */
const FamilyConsent = () => {
  const { language } = useText();
  const { groups, hasFailed, reload, handlePress } = useFamilyConsent();
  return (
    <View style={styles.page}>
      <AndroidBackControl />
      <Header.Default isBack title="myFamily.myFamily" />
      <ScrollView contentContainerStyle={[styles.content, !groups?.length && styles.empty]}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        {groups?.length === 0 && <Cards.NotFound textLine1="common.notFoundData" />}
        {groups?.map(({ key, account, list }) => (
          <View key={key} style={styles.group}>
            <Typography.Heading rank="card" title={textOf(account, 'name', language)} color={STYLES.GRAY.DARK_SHADE} />
            {list.map((giver) => (
              <ItemMember key={giver.id} type="caregiver" item={giver} onPress={() => void handlePress(giver)} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

export default FamilyConsent;
