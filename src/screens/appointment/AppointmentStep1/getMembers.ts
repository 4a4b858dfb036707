import { familyService } from '@/services/familyService';
import type { ApiResult } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import { setModalMember } from '@/store/modal';
import type { Loader } from '@/store/types';

/** The family members for whom the user may book, for the sheet that lists them. */
export const getMembers = (): Loader<ApiResult<Member[]>> => async (dispatch) => {
  const reply = await familyService.GET_MY_MEMBERS_LIST();
  if (reply.success) dispatch(setModalMember({ isOpen: true, memberList: reply.data ?? [] }));
  else dispatch(setModalMember({ isOpen: false, memberList: '' }));
  return reply;
};
