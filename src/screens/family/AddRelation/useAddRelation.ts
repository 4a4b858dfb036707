import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { doOnce, isThere } from '@/services/doOnce';
import { familyService } from '@/services/familyService';
import { isJudged } from '@/services/isRefusal';
import type { ApiFailure, ApiResult } from '@/services/types/core';
import type { Member, MemberJoinBody } from '@/services/types/family';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { setTrackingEventGA } from '@/utils/tracking';
import type { FamilyParams } from '../params';

const { HOME, SCAN_ERROR } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

type Outcome = Omit<FamilyParams['ScanError'], 'onPress'>;

const FAILURES: Partial<Record<string, Pick<Outcome, 'title' | 'subTitle'>>> = {
  '001_CODE_NOT_FOUND': { title: 'myFamily.inviteQrInvalid', subTitle: 'myFamily.subInviteQrInvalid' },
  '002_CODE_NOT_FOUND': { title: 'myFamily.errorCode002', subTitle: 'myFamily.subErrorCode002' },
  '003_CODE_NOT_FOUND': { title: 'myFamily.errorCode003', subTitle: 'myFamily.subErrorCode003' },
  '011_CODE_EXPIRED': { title: 'myFamily.inviteQrExpired', subTitle: 'myFamily.subInviteQrExpired' },
  '021_USER_PATIENT_DUPLICATED': { title: 'myFamily.errorCode021' },
  '031_USER_PATIENT_DUPLICATED': { title: 'myFamily.errorCode031', subTitle: 'myFamily.plsGetNewInviteCode' },
};

const SESSION_ENDED = 401;

/** Only a server that has looked at the code can refuse it. After anything else the same code may still do. */
const isRefused = (reply: ApiFailure): boolean => isJudged(reply) && reply.status !== SESSION_ENDED;

const outcomeOf = (reply: ApiResult): Outcome => {
  if (reply.success) {
    return { title: 'myFamily.connectSuccessful', subTitle: 'myFamily.canAccessPermissions', type: 'success' };
  }
  const errorCode = reply.data?.error_code;
  const subTitle = isRefused(reply) ? 'myFamily.plsGetNewInviteCode' : 'common.error.tryAgain';
  return { ...(FAILURES[errorCode ?? ''] ?? { title: 'myFamily.connectFailed', subTitle }), errorCode, type: 'error' };
};

/** Whoever was not there before the first try has come by it. */
const joinFamily = async (body: MemberJoinBody): Promise<ApiResult> => {
  const members = familyService.GET_MY_MEMBERS_LIST;
  const before = await members();
  if (!before.success) return { success: false };
  return doOnce<unknown, Member['id'][]>({
    of: ['member', body.code],
    as: before.data.map(({ id }) => id),
    send: () => familyService.CREATE_MY_MEMBER(body),
    look: ([known]) => isThere(members, ({ id }) => !known.includes(id))(),
  });
};

export const useAddRelation = () => {
  const { codeInvite, formAddCaregiver, selectRelation, setSelectRelation } = useParams<'AddRelation'>();
  const { goBack, navigate } = useAppNavigation();
  const beneath = useAppNavigation({ fromBeneath: true });
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const { data, hasFailed, reload } = useLoad(familyService.GET_RELATION_TYPES, [], { covers: true });
  const [type, setType] = useState(selectRelation?.type);
  const [text, setText] = useState(selectRelation?.relationOther ?? '');

  const chosen = data?.find((relation) => relation.type === type);
  const isOther = chosen?.type === 'other';

  const join = async () => {
    const reply = await request(
      () =>
        joinFamily({
          ...(isOther && { relation_other: text }),
          relation_type: type,
          code: codeInvite ?? '',
        }),
      { silent: true, unsure: 'app.unsure.joined' },
    );
    if (!reply) return;
    const outcome = outcomeOf(reply);
    if (!reply.success) {
      void setTrackingEventGA('family_created_my_member', { status: 'failed', error_code: outcome.errorCode });
    }
    const { title, subTitle: des } = outcome;
    const onPress = () => beneath.backTo(HOME, { isNotifiction: 'myFamily.membership' });
    whenInFront(() => navigate(SCAN_ERROR, { ...outcome, onPress }), {
      type: reply.success ? 'success' : 'fail',
      title,
      des,
    });
  };

  const confirm = () => {
    if (!chosen) return undefined;
    if (!formAddCaregiver) return join();
    setSelectRelation?.({ ...chosen, relationOther: text });
    return goBack();
  };

  return {
    relations: data,
    hasFailed,
    reload,
    chosen: type,
    choose: (next: string) => {
      setType(next);
      setText('');
    },
    text,
    setText,
    canConfirm: !!chosen && (!isOther || !!text),
    confirm,
  };
};
