import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { type Loaded, useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { ItemMember } from '@/screens/shared/family/ItemMember';
import { listContent, StepScreen } from '@/screens/shared/StepScreen';
import { familyService } from '@/services/familyService';
import { useAppNavigation, useParams } from '@/utils/navigation';

const MEMBERS = 'myFamily.membership';
const CAREGIVERS = 'myFamily.caregiver';

const styles = StyleSheet.create({
  list: { ...listContent, gap: 12 },
  empty: { justifyContent: 'center' },
  add: { borderStyle: 'dashed' },
});

const List = <Item,>({ list, children }: { list: Loaded<Item[]>; children: (item: Item) => ReactNode }) => (
  <ScrollView contentContainerStyle={[styles.list, !list.data?.length && styles.empty]}>
    {list.hasFailed && <LoadFailed onRetry={list.reload} />}
    {list.data?.length === 0 && <Cards.NotFound textLine1="common.notFoundData" />}
    {list.data?.map(children)}
  </ScrollView>
);

/** Whom the person looks after, and who looks after him or her. */
const MyFamilyHome = () => {
  const { isNotifiction } = useParams<'MyFamilyHome'>();
  const { navigate } = useAppNavigation();
  const members = useLoad(familyService.GET_MY_MEMBERS_LIST, [], { covers: true });
  const caregivers = useLoad(familyService.GET_MY_GIVERS_LIST, [], { covers: true });
  useOnReturn(members.reload, members.refresh);
  useOnReturn(caregivers.reload, caregivers.refresh);
  const [tab, setTab] = useState(isNotifiction === CAREGIVERS ? CAREGIVERS : MEMBERS);
  const type = tab === MEMBERS ? 'family' : 'caregiver';
  return (
    <StepScreen
      title="myFamily.myFamily"
      isList
      footer={
        <Buttons.OutlineButton
          title={type === 'family' ? 'myFamily.addFamMember' : 'myFamily.addCaregivers'}
          leftIcon={<Icons.DotPlus width={22} height={22} />}
          customStyle={styles.add}
          onPress={() => navigate(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.STEP_ADD_MY_FAMILY, { type })}
        />
      }
    >
      <Tabs
        first={tab}
        onChange={setTab}
        tabs={[
          {
            key: MEMBERS,
            title: MEMBERS,
            content: <List list={members}>{(item) => <ItemMember key={item.id} type="family" item={item} />}</List>,
          },
          {
            key: CAREGIVERS,
            title: CAREGIVERS,
            content: (
              <List list={caregivers}>{(item) => <ItemMember key={item.id} type="caregiver" item={item} />}</List>
            ),
          },
        ]}
      />
    </StepScreen>
  );
};

export default MyFamilyHome;
