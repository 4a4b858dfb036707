import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useReadOut } from '@/components/base/useReadOut';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalAlert, modalFav, modalSavePic, setModalAlert, setModalFav, setModalSavePic } from '@/store/modal';
import { CardWindow } from './Window';

const SHOWN_MS = 2000;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  card: {
    width: WIDTH * 0.43,
    minHeight: WIDTH * 0.25,
    padding: 12,
    gap: 8,
    justifyContent: 'center',
    // Dense enough to be read above any text.
    backgroundColor: `${STYLES.GRAY.GRAY20}E6`,
  },
});

interface ToastProps {
  isOpen: boolean;
  close: () => void;
  picture?: ReactNode;
  text?: string;
}

const Word = ({ text }: Pick<ToastProps, 'text'>) => {
  useReadOut(text);
  return <Typography.Default title={text} color={STYLES.WHITE.WHITE} size={STYLES.SIZE.S20} textAlign="center" />;
};

/** A short word that goes by itself. */
const Toast = ({ isOpen, close, picture, text }: ToastProps) => {
  const latest = useRef(close);
  useEffect(() => {
    latest.current = close;
  });

  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => latest.current(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <CardWindow isOpen={isOpen} isOfApp onPressOutside={close} onPress={close} clear style={styles.card}>
      {picture}
      <Word text={text} />
    </CardWindow>
  );
};

export const Favorite = () => {
  const { isOpen, isFav } = useAppSelector(modalFav);
  const dispatch = useAppDispatch();
  return (
    <Toast
      isOpen={isOpen}
      close={() => dispatch(setModalFav({ isOpen: false, isFav }))}
      picture={<Icons.HeartModal isHasCheck={isFav} />}
      text={isFav ? 'common.favorites.like' : 'common.favorites.unlike'}
    />
  );
};

export const SavePicture = () => {
  const { isOpen, isSuccess, isIcons } = useAppSelector(modalSavePic);
  const dispatch = useAppDispatch();
  return (
    <Toast
      isOpen={isOpen}
      close={() => dispatch(setModalSavePic({ isOpen: false, isSuccess }))}
      picture={isIcons && <Icons.SaveimageRound />}
      text={isSuccess ? 'common.savedSuccessfully' : 'common.failedToSave'}
    />
  );
};

export const Alert = () => {
  const { isOpen, text } = useAppSelector(modalAlert);
  const dispatch = useAppDispatch();
  return <Toast isOpen={isOpen} close={() => dispatch(setModalAlert({ text, isOpen: false }))} text={text} />;
};
