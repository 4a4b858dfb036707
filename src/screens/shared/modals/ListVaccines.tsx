import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { BackArrow } from '@/components/Header/BackArrow';
import { Inputs } from '@/components/Inputs';
import { ScreenWindow } from '@/components/modals/Window';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { VaccineGroup } from '@/services/types/health';
import { textOf } from '@/utils/textOf';
import { useListVaccines } from './useListVaccines';

export interface ListVaccinesProps {
  isOpen: boolean;
  /** Closes the list. */
  onPressBack: () => void;
  onPressButton: (group: VaccineGroup) => void;
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: STYLES.DIMENSIONS_WIDTH * 0.13,
    paddingHorizontal: 20,
    paddingBottom: 16,
  },
  search: { flex: 1 },
  row: { minHeight: 56, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 20 },
  line: { height: 1, marginHorizontal: 20, backgroundColor: STYLES.GRAY.GAINSBORO },
  failure: { gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
});

const Failure = ({ tryAgain }: { tryAgain: () => void }) => (
  <View style={styles.failure}>
    <Typography.Default
      accessibilityRole="alert"
      title="common.error.exception_fetch"
      size={STYLES.SIZE.S21}
      color={STYLES.RED.ORANGE}
      textAlign="center"
    />
    <Buttons.OutlineButton title="app.retry" onPress={tryAgain} />
  </View>
);

/** Lets the person find the vaccine that he or she has had. */
export const ListVaccines = ({ isOpen, onPressBack, onPressButton }: ListVaccinesProps) => {
  const { search, setSearch, groups, hasFailed, tryAgain } = useListVaccines();
  const { language } = useText();

  const pick = (group: VaccineGroup) => {
    onPressButton(group);
    onPressBack();
  };

  return (
    <ScreenWindow isOpen={isOpen}>
      <View style={styles.top}>
        <BackArrow onPress={onPressBack} reach={20} />
        <Inputs.InputText
          placeholder="vaccines.form.searchVaccine"
          value={search}
          onChangeText={setSearch}
          customStyle={styles.search}
        />
      </View>
      {hasFailed && <Failure tryAgain={tryAgain} />}
      <FlatList
        data={groups}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={() => <View style={styles.line} />}
        ListEmptyComponent={
          groups ? <Cards.NotFound /> : hasFailed ? null : <ActivityIndicator color={STYLES.BLUE.CERULEAN} />
        }
        renderItem={({ item }) => (
          <Press style={styles.row} onPress={() => pick(item)}>
            <Typography.Default title={textOf(item, 'name', language)} size={STYLES.SIZE.S20} />
          </Press>
        )}
      />
    </ScreenWindow>
  );
};
