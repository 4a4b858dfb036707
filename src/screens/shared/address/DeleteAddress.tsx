import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { useAppDispatch } from '@/store';
import { closeModalDeleteAddress, modalDeleteAddress } from '@/store/modal';

/** Asks before an address goes. */
export const DeleteAddress = ({ title, onDelete }: { title: string; onDelete: () => unknown }) => {
  const { sheetRef, onChange } = useFlagSheet(modalDeleteAddress, closeModalDeleteAddress);
  const dispatch = useAppDispatch();
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['25%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title={title} />
        <SheetText title="myProfile.addressForm.subtitleDelete" />
        <Pair
          left={
            <Buttons.OutlineButton
              title="myProfile.addressForm.no"
              onPress={() => dispatch(closeModalDeleteAddress())}
            />
          }
          right={<Buttons.DefaultButton title="common.button.confirm" onPress={onDelete} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};
