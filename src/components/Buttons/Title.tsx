/*
 * Draws a button's title, centred and free to shrink, or nothing for an empty one.
 */
import { Typography } from '@/components/Typography';
import type { ButtonProps } from './style';

export const Title = ({ title, customStyleText }: ButtonProps) =>
  title ? (
    <Typography.Default title={title} customStyle={[{ flexShrink: 1, textAlign: 'center' }, customStyleText]} />
  ) : null;
