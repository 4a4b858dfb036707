import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ItemMember } from '@/screens/shared/family/ItemMember';
import { Page } from '@/screens/shared/Page';
import { textOf } from '@/utils/textOf';
import { useFamilyConsent } from './useFamilyConsent';

const styles = StyleSheet.create({
  group: { gap: 12 },
});

/** Which caregivers may see the person's health records, hospital by hospital. */
const FamilyConsent = () => {
  const { language } = useText();
  const { groups, hasFailed, reload, handlePress } = useFamilyConsent();
  return (
    <>
      <AndroidBackControl />
      <Page
        title="myFamily.myFamily"
        of={{ hasFailed, reload }}
        instead={groups?.length === 0 && <Cards.NotFound textLine1="common.notFoundData" />}
        gap={24}
      >
        {groups?.map(({ key, account, list }) => (
          <View key={key} style={styles.group}>
            <Typography.Heading rank="card" title={textOf(account, 'name', language)} color={STYLES.GRAY.DARK_SHADE} />
            {list.map((giver) => (
              <ItemMember key={giver.id} type="caregiver" item={giver} onPress={() => void handlePress(giver)} />
            ))}
          </View>
        ))}
      </Page>
    </>
  );
};

export default FamilyConsent;
