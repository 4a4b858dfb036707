import { useCallback } from 'react';
import { showAlert } from '@/platform/alert';
import { type SocialAccount, type SocialProvider, socialSignIn } from '@/platform/socialSignIn';
import { useAppDispatch } from '@/store';
import { readyForSignIn } from '@/store/loaders/logout';
import { tellFailure } from '@/store/modal';
import { useRequest } from './useRequest';

/** What a failed sign-in with the account is called. */
export const SOCIAL_FAILURES: Record<SocialProvider, string> = {
  apple: 'common.error.appleError',
  google: 'common.error.googleError',
};

/** Lets the person choose an account at Apple or Google. Tells a failure, and yields nothing without a token. */
export const useSocialAccount = () => {
  const dispatch = useAppDispatch();
  const request = useRequest();

  return useCallback(
    async (provider: SocialProvider): Promise<SocialAccount | undefined> => {
      const reply = await request(
        async () => {
          await readyForSignIn();
          const answer = await socialSignIn.signIn(provider);
          return { success: answer.outcome === 'done', answer };
        },
        { silent: true },
      );
      if (!reply || !('answer' in reply)) return undefined;
      const { outcome, account } = reply.answer;
      if (outcome === 'denied' && provider === 'google') showAlert('Google Signin Failed', '');
      else if (outcome !== 'done' && outcome !== 'cancelled') {
        dispatch(tellFailure({ title: SOCIAL_FAILURES[provider] }));
      }
      return account;
    },
    [dispatch, request],
  );
};
