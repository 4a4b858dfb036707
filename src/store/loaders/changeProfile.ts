import type { ApiResult, Profile } from '@/services/types/core';
import { userService } from '@/services/userService';
import type { Loader } from '../types';
import { setProfile } from '../user';

/** Writes these fields and keeps what the server answers: later changes begin with the record as it is now. */
export const changeProfile =
  (fields: Profile): Loader<ApiResult> =>
  async (dispatch) => {
    const reply = await userService.UPDATE_USER_PROFILE(fields);
    if (reply.success) dispatch(setProfile(reply.data));
    return reply;
  };
