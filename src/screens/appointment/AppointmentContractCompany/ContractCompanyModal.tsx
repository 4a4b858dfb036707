/*
 * Lets the person search the companies and mark one in a bottom sheet. Keyword, list and mark
 * belong to the hook; this component only derives from them what to draw. A press on a row goes to
 * `handleIsCheck`, and the footer's button passes the marked entry to `handleSubmit`. Closing the
 * sheet tells the hook to forget.
 */
import { type RefObject } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Checkbox } from '@/components/Checkbox';
import { LoadFailed } from '@/components/LoadFailed';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { STYLES } from '@/constants/styles';
import { SearchField } from '@/screens/shared/SearchField';
import type { useContractCompanies } from './useContractCompanies';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
});

/**
 * The type follows the hook, so a change to what it returns shows up here when compiling.
 */
interface ContractCompanyModalProps {
  sheetRef: RefObject<SheetHandle | null>;
  companies: ReturnType<typeof useContractCompanies>;
}

/** The companies to choose from. Nothing is kept without the button. */
export const ContractCompanyModal = ({ sheetRef, companies }: ContractCompanyModalProps) => {
  // Once loading is over, a missing list means failure and offers a retry, while an empty one
  // means that nothing was found.
  const { keyword, setKeyword, listContractCompanyId: list, isLoading, handleIsCheck } = companies;
  // Looked up in the list at hand: if a search leaves out the marked row, the button is disabled.
  // The row without an id counts like the others.
  const chosen = list?.find(({ isCheck }) => isCheck);
  // Rows and button both hide during loading, even if an older list is still there.
  const hasRows = !isLoading && !!list?.length;

  const confirm = () => {
    if (!chosen) return;
    // The entry is handed over before the sheet closes, since closing leads to `forget`.
    companies.handleSubmit(chosen);
    sheetRef.current?.close();
  };

  const onChange = (position: number) => {
    // -1 is the closed sheet; its only snap point has position 0. This also runs after a confirmed
    // choice.
    if (position === -1) companies.forget();
  };

  return (
    <BottomSheet
      sheetRef={sheetRef}
      snapPoints={['90%']}
      onChange={onChange}
      footer={hasRows && <Buttons.DefaultButton title="common.button.confirm" disabled={!chosen} onPress={confirm} />}
    >
      <SheetBody>
        <SheetTitle title="contractCompany.selectContractingCompany" />
        <SearchField placeholder="common.find" value={keyword} onChangeText={setKeyword} />
        {isLoading && <ActivityIndicator size="large" color={BLUE.CERULEAN} />}
        {!isLoading && !list && <LoadFailed onRetry={companies.retry} />}
        {!isLoading && list?.length === 0 && <Cards.NotFound />}
        {hasRows && (
          <View role="radiogroup">
            {list.map((entry, index) => (
              <Checkbox.Default
                key={entry.id ?? ''}
                type="radio"
                text={entry.name || '-'}
                value={entry.isCheck}
                onPress={() => handleIsCheck(entry)}
                fontSize={SIZE.S21}
                fontFamilyText={entry.isCheck ? FAMILY.BOLD : FAMILY.REGULAR}
                colorText={entry.isCheck ? BLUE.CERULEAN : GRAY.DARK_SHADE}
                customStyle={[styles.row, index > 0 && styles.divided]}
              />
            ))}
          </View>
        )}
      </SheetBody>
    </BottomSheet>
  );
};
