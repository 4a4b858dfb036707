import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { type Loaded, useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { Content } from '@/screens/shared/Content';
import { ItemMember } from '@/screens/shared/family/ItemMember';
import { StepScreen } from '@/screens/shared/StepScreen';
import { familyService } from '@/services/familyService';
import { useAppNavigation } from '@/utils/navigation';
import type { FamilyParams } from '../params';

const MEMBERS = 'myFamily.membership';
const CAREGIVERS = 'myFamily.caregiver';

const styles = StyleSheet.create({
  empty: { justifyContent: 'center' },
  add: { borderStyle: 'dashed' },
});

const List = <Item,>({ list, children }: { list: Loaded<Item[]>; children: (item: Item) => ReactNode }) => (
  <Content gap={12} contentContainerStyle={!list.data?.length && styles.empty}>
    {list.hasFailed && <LoadFailed onRetry={list.reload} />}
    {list.data?.length === 0 && <Cards.NotFound textLine1="common.notFoundData" />}
    {list.data?.map(children)}
  </Content>
);

const tabOf = (params: FamilyParams['MyFamilyHome']) => {
  if (!params?.isNotifiction) return undefined;
  return params.isNotifiction === CAREGIVERS ? CAREGIVERS : MEMBERS;
};

/** The tab in front. A message may name another one while the screen is open, or the same one again. */
const useTab = () => {
  const params = useRoute().params as FamilyParams['MyFamilyHome'];
  const [{ tab, followed }, setState] = useState({ tab: tabOf(params) ?? MEMBERS, followed: params });
  if (params !== followed) setState({ tab: tabOf(params) ?? tab, followed: params });
  const setTab = (next: string) => setState((before) => ({ ...before, tab: next }));
  return { tab, setTab };
};

/** Whom the person looks after, and who looks after him or her. */
const MyFamilyHome = () => {
  const { navigate } = useAppNavigation();
  const members = useLoad(familyService.GET_MY_MEMBERS_LIST, [], { covers: true });
  const caregivers = useLoad(familyService.GET_MY_GIVERS_LIST, [], { covers: true });
  // Whoever has just been let go, or has joined, must not be in doubt. The way back from there names the tab.
  useOnReturn(members.refresh, members.refresh, members.reload);
  useOnReturn(caregivers.refresh, caregivers.refresh, caregivers.reload);
  const { tab, setTab } = useTab();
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
