import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { Inputs } from '@/components/Inputs';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { STYLES } from '@/constants/styles';
import { closeModalReasonDeleteAccount, modalReasonDeleteAccount } from '@/store/modal';
import { useDeleteAccount } from './useDeleteAccount';

export const deleteAccountReasons = [
  { id: 1, title: 'myProfile.notUsedAnymore' },
  { id: 2, title: 'myProfile.difficultUse' },
  { id: 3, title: 'myProfile.concernedInformation' },
  { id: 4, title: 'myProfile.others' },
] as const;

type Reason = (typeof deleteAccountReasons)[number];

/** The one reason that the person words. */
const OTHER = 4;

const styles = StyleSheet.create({
  row: { minHeight: 64, justifyContent: 'center', paddingVertical: 8, gap: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
});

export const ReasonDeleteAccount = () => {
  const { sheetRef, onChange } = useFlagSheet(modalReasonDeleteAccount, closeModalReasonDeleteAccount);
  const deleteAccount = useDeleteAccount();
  const [chosen, setChosen] = useState<Reason>();
  const [text, setText] = useState('');
  const isOther = chosen?.id === OTHER;

  const confirm = () => {
    if (!chosen) return;
    sheetRef.current?.close();
    void deleteAccount(isOther ? text : chosen.title);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['60%', '80%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="myProfile.reasonDeleteUser" />
        <View>
          {deleteAccountReasons.map((reason) => (
            <View key={reason.id} style={[styles.row, reason.id !== OTHER && styles.divided]}>
              <Checkbox.Default
                type="radio"
                text={reason.title}
                value={reason === chosen}
                onPress={() => setChosen(reason)}
                fontFamilyText={reason === chosen ? STYLES.FAMILY.BOLD : STYLES.FAMILY.MEDIUM}
                colorText={reason === chosen ? STYLES.BLACK : STYLES.GRAY.DARK_SHADE}
              />
              {reason.id === OTHER && (
                <Inputs.InputText
                  multiline
                  height={STYLES.DIMENSIONS_WIDTH * 0.3}
                  placeholder="common.pleaseSpecify"
                  value={text}
                  onChangeText={setText}
                  editable={isOther}
                  customArea={!isOther && { backgroundColor: STYLES.GRAY.BLACK_HAZE }}
                />
              )}
            </View>
          ))}
        </View>
        <Buttons.DefaultButton
          title="myProfile.deleteAccount"
          disabled={!chosen || (isOther && !text)}
          onPress={confirm}
        />
      </SheetBody>
    </BottomSheet>
  );
};
