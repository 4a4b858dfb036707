import { useStore } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeletionSheet } from '@/components/modals/DeletionSheet';
import { usePlacedSheet } from '@/components/modals/usePlacedSheet';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { familyService } from '@/services/familyService';
import { useAppDispatch, useAppSelector } from '@/store';
import { type DeleteMemberModal, modalDeleteMember, setModalDeleteMember } from '@/store/modal';
import type { RootState } from '@/store/types';
import { useAppNavigation } from '@/utils/navigation';

const { HOME, SCAN_ERROR } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

const MEMBER = {
  title: 'myFamily.wantDeleteMember',
  description: 'myFamily.confirmForRemove',
  done: 'myFamily.deleteMemberSuccessful',
  failed: 'myFamily.deleteMemberFailed',
  tab: 'myFamily.membership',
};
const GIVER: typeof MEMBER = {
  title: 'myFamily.wantDeleteGiver',
  description: 'myFamily.confirmForRemoveGiver',
  done: 'myFamily.deleteGiverSuccessful',
  failed: 'myFamily.deleteGiverFailed',
  tab: 'myFamily.caregiver',
};

const closed = (isSuccess = false) => setModalDeleteMember({ isOpen: false, isSuccess, giverId: '', memberId: '' });

/**
 * Asks before a family member or a caregiver is let go, and tells on a page of its own what came of it. It stands on the
 * screen that shows that person, and waits for it where a doctor calls meanwhile. Each screen follows the very question
 * that it has put into the store: above it another one may stand, of somebody else.
 */
export const DeleteMember = ({ question }: { question: DeleteMemberModal }) => {
  const { memberId, giverId } = question;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isAsked = useAppSelector(modalDeleteMember) === question;
  const { sheetRef, onChange } = usePlacedSheet(isAsked, () => {
    const asked = modalDeleteMember(store.getState());
    // It may have closed because another one was asked.
    if (asked === question || !asked.isOpen) dispatch(closed());
  });
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const beneath = useAppNavigation({ fromBeneath: true });
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const texts = memberId ? MEMBER : GIVER;

  const remove = async () => {
    const reply = await request(
      () => (memberId ? familyService.DELETE_MY_MEMBER_BY_ID(memberId) : familyService.DELETE_MY_GIVER_BY_ID(giverId!)),
      { silent: true, unsure: 'app.unsure.deleted' },
    );
    if (!reply) return;
    dispatch(closed(reply.success));
    const title = reply.success ? texts.done : texts.failed;
    const subTitle = reply.success ? undefined : 'login.invalidPINSub';
    const onPress = () => beneath.backTo(HOME, { isNotifiction: texts.tab });
    whenInFront(() => navigate(SCAN_ERROR, { title, subTitle, type: reply.success ? 'success' : 'error', onPress }), {
      type: reply.success ? 'success' : 'fail',
      title,
      des: subTitle,
    });
  };

  return (
    <DeletionSheet
      sheetRef={sheetRef}
      onChange={onChange}
      snapPoints={[bottom ? '25%' : '35%']}
      title={texts.title}
      description={texts.description}
      button="common.button.confirm"
      onKeep={() => dispatch(closed())}
      onDelete={remove}
    />
  );
};
