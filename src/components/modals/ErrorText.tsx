import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalError, setModalErrorText } from '@/store/modal';
import { Notice } from './Notice';
import { CardWindow } from './Window';

const ICON = STYLES.DIMENSIONS_WIDTH * 0.15;

/** Tells a failure until the person has put it away. */
export const ErrorText = () => {
  const { isOpen, title, description, isGoBack } = useAppSelector(modalError);
  const dispatch = useAppDispatch();

  const close = () => {
    dispatch(setModalErrorText({ isOpen: false, title: '', description: '' }));
    isGoBack?.();
  };

  return (
    <CardWindow isOpen={isOpen} isOfApp onPressOutside={close} onPress={close}>
      <Notice
        icon={<Icons.Error width={ICON} height={ICON} />}
        title={title}
        titleStyle={{ color: STYLES.GRAY.DARK_SHADE }}
        description={description}
      />
    </CardWindow>
  );
};
