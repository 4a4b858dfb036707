import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { CALL_CENTRE } from '@/constants/callCentre';
import { STYLES } from '@/constants/styles';
import { links } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModalContact, modalContact } from '@/store/modal';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { type SheetHandle } from './sheetTypes';

export interface ContactProps {
  /** Shows the sheet too while it is true. */
  stateModal?: boolean;
  /** Told of every way of closing: the screen clears its own switch here. */
  onPressBackdrop?: () => void;
  phoneOA?: string | null;
}

const ICON = STYLES.DIMENSIONS_WIDTH * 0.05;

/** The sheets that screens have placed, each asked whether its screen is in front. */
const placed = new Set<() => boolean>();

export const Contact = (props: ContactProps) => {
  const { stateModal, onPressBackdrop, phoneOA } = props;
  const isPlaced = Object.keys(props).length > 0;
  const sheetRef = useRef<SheetHandle>(null);
  const flag = useAppSelector(modalContact);
  const navigation = useContext(NavigationContext);
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!isPlaced) return undefined;
    const isInFront = () => navigation?.isFocused() ?? true;
    placed.add(isInFront);
    return () => void placed.delete(isInFront);
  }, [isPlaced, navigation]);

  useEffect(() => {
    // A screen's own sheet knows its hospital's number: where there is one, it alone answers the flag.
    const inFront = [...placed].some((isInFront) => isInFront());
    const answers = isPlaced ? (navigation?.isFocused() ?? true) : !inFront;
    if (stateModal || (flag && answers)) sheetRef.current?.present();
    else sheetRef.current?.close();
  }, [flag, stateModal, isPlaced, navigation]);

  const onChange = (position: number) => {
    if (position !== -1) return;
    dispatch(closeModalContact());
    onPressBackdrop?.();
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['21%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="common.contact.contactChannel" />
        <Buttons.OutlineButton
          title="common.contact.callCenter"
          height={56}
          borderRadius={8}
          ph={12}
          borderColor={STYLES.GREEN.PERSIAN}
          customStyleText={{ flex: 1, textAlign: 'left', fontSize: STYLES.SIZE.S21, color: STYLES.GRAY.DARK_SHADE }}
          leftIcon={
            <Ring size={ICON * 1.9}>
              <Icons.Phone width={ICON} height={ICON} />
            </Ring>
          }
          onPress={() => links.dial(phoneOA || CALL_CENTRE)}
        />
      </SheetBody>
    </BottomSheet>
  );
};
