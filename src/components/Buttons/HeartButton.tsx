/*
 * Draws a heart on a round button and announces it as a switch. The state belongs to the caller,
 * who must pass the new `isLiked` after a press.
 */
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { RoundButton, type RoundButtonProps } from './RoundButton';

/** Marks something as liked, or takes the mark back. */
export const HeartButton = ({ isLiked, ...button }: { isLiked: boolean } & RoundButtonProps) => {
  const { t } = useText();
  return (
    <RoundButton {...button} role="switch" aria-checked={isLiked} aria-label={t('myProfile.myFavorites')}>
      <Icons.Heart tintColor={isLiked && STYLES.RED.ORANGE} />
    </RoundButton>
  );
};
