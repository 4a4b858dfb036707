import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useAppDispatch, useAppSelector } from '@/store';
import { loseModalResult, modalNews, modalResult, setModalResult } from '@/store/modal';
import type { RootState } from '@/store/types';
import { useFront } from '@/utils/front';
import { isAtCall, isLocked } from '@/utils/sparingCall';
import { BottomSheet } from './BottomSheet';
import { Notice, SheetBody } from './Notice';
import { useFlagSheet } from './useFlagSheet';
import { useLastShown } from './useLastShown';

const ICON = STYLES.DIMENSIONS_WIDTH / 5;

const shown = (state: RootState) => modalResult(state).isOpen && modalResult(state);

/** How something ended that the person has asked for. */
export const Result = () => {
  const result = useLastShown(useAppSelector(modalResult));
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const close = () => setModalResult({ isOpen: false, type: result.type });
  const { sheetRef, onChange, isOpen } = useFlagSheet(shown, close);
  // Of two that come at once, each is read, but not at the doctor's or before the PIN.
  const [next] = useAppSelector(modalNews);
  const mayOpen = useFront(() => !isAtCall() && !isLocked());
  useEffect(() => {
    if (next && !isOpen && mayOpen) dispatch(setModalResult(next));
  }, [next, isOpen, mayOpen, dispatch]);
  const Icon = result.type === 'fail' ? Icons.Error : Icons.Success;

  return (
    <BottomSheet
      sheetRef={sheetRef}
      snapPoints={[result.buttonSection && !bottom ? '40%' : '35%']}
      onChange={onChange}
      onLost={() => dispatch(loseModalResult())}
      onPressBackdrop={result.onChangeBackdrop}
    >
      <SheetBody>
        <Notice
          icon={<Icon width={ICON} height={ICON} />}
          title={result.title}
          titleStyle={result.customStyleTitle}
          description={result.des}
          descriptionStyle={result.customStylesubTitle}
        />
        {result.buttonSection && (
          <Buttons.DefaultButton
            title={result.buttonConfirmText || 'common.button.ok'}
            onPress={result.onPress ?? (() => dispatch(close()))}
          />
        )}
      </SheetBody>
    </BottomSheet>
  );
};
