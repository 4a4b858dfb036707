import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { usePlacedSheet } from '@/components/modals/usePlacedSheet';
import { STYLES } from '@/constants/styles';
import type { ContractCompany } from '@/services/types/appointment';

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 10 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
});

interface ContractCompanyModalProps {
  isOpen: boolean;
  onClose: () => void;
  companies: ContractCompany[];
  selected?: ContractCompany;
  onConfirm: (company: ContractCompany) => void;
}

/** A mark counts only once it is confirmed. */
export const ContractCompanyModal = ({
  isOpen,
  onClose,
  companies,
  selected,
  onConfirm,
}: ContractCompanyModalProps) => {
  const [marked, setMarked] = useState<ContractCompany>();
  const close = () => {
    setMarked(undefined);
    onClose();
  };
  const { sheetRef, onChange } = usePlacedSheet(isOpen, close);
  const chosen = marked ?? selected;

  const confirm = () => {
    if (marked && marked.id !== selected?.id) onConfirm(marked);
    close();
  };

  return (
    <BottomSheet
      sheetRef={sheetRef}
      snapPoints={['50%']}
      alignItems="flex-start"
      onChange={onChange}
      footer={<Buttons.DefaultButton title="common.button.confirm" onPress={confirm} />}
    >
      <SheetBody>
        <SheetTitle title="contractCompany.selectContractingCompany" />
        <View role="radiogroup">
          {companies.map((company, index) => {
            const isMarked = company.id === chosen?.id;
            return (
              <Checkbox.Default
                key={company.id}
                type="radio"
                text={company.name || '-'}
                value={isMarked}
                onPress={() => setMarked(company)}
                fontSize={STYLES.SIZE.S22}
                fontFamilyText={isMarked ? STYLES.FAMILY.BOLD : STYLES.FAMILY.REGULAR}
                colorText={STYLES.GRAY.DARK_SHADE}
                customStyle={[styles.row, index < companies.length - 1 && styles.divided]}
              />
            );
          })}
        </View>
      </SheetBody>
    </BottomSheet>
  );
};
