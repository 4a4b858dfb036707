import type { ReactNode } from 'react';
import Svg, { Path } from 'react-native-svg';
import { Press, reachFor } from '@/components/base/Press';
import { useText } from '@/lang';
import { clipboard } from '@/platform/clipboard';
import { useAppDispatch } from '@/store';
import { setModalAlert } from '@/store/modal';

const [WIDTH, HEIGHT] = [18, 19];

const Glyph = () => (
  <Svg width={WIDTH} height={HEIGHT} viewBox="0 0 18 19" fill="none">
    <Path
      d="M8 6.5h6.5a2 2 0 0 1 2 2V15a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V8.5a2 2 0 0 1 2-2Z M3.5 12.5a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2H10a2 2 0 0 1 2 2"
      stroke="#FAAF40"
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

interface CopyButtonProps {
  text: string;
  /** A key: what a screen reader says. */
  label: string;
  /** In place of the drawing of two sheets. */
  icon?: ReactNode;
}

/** Puts the text where the person can paste it from, and says so. */
export const CopyButton = ({ text, label, icon }: CopyButtonProps) => {
  const { t } = useText();
  const dispatch = useAppDispatch();
  const copy = async () => {
    const isCopied = (await clipboard.copy(text)) === 'done';
    dispatch(setModalAlert({ isOpen: true, text: isCopied ? 'common.copy' : 'common.error.exception' }));
  };
  return (
    <Press onPress={copy} disabled={!text} reach={reachFor(HEIGHT, WIDTH)} aria-label={t(label)}>
      {icon ?? <Glyph />}
    </Press>
  );
};
