import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/components/Accordion';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Modal } from '@/screens/shared/modals';
import { type RecordOwner, RecordList } from '@/screens/shared/records';
import { textOf } from '@/utils/textOf';
import type { useVaccinesList } from './useVaccinesList';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  choice: { gap: 6 },
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: ORANGE.YELLOW,
  },
  name: { flex: 1 },
});

type ChildTabProps = { owner: RecordOwner } & NonNullable<ReturnType<typeof useVaccinesList>['child']>;

/** The vaccines of childhood, for the age range that the parent chooses; at first the child's own. */
export const ChildTab = (props: ChildTabProps) => {
  const { owner, months, childRangeMonth, setChildRangeMonth, state, schedules, masters } = props;
  const { language } = useText();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <RecordList
        owner={owner}
        records={state}
        note={owner.isAllowed ? 'vaccines.refTheInfectious' : undefined}
        above={
          owner.isAllowed && (
            <View style={styles.choice}>
              <Typography.Default title="vaccines.chooseVaccinationPeriod" size={SIZE.S21} color={GRAY.DARK_SHADE} />
              <Press style={styles.range} onPress={() => setOpen(!isOpen)}>
                <Typography.Default
                  title={textOf(childRangeMonth, 'label', language) ?? 'vaccines.setBirthTime'}
                  size={SIZE.S22}
                  fontFamily={FAMILY.BOLD}
                  color={BLUE.CERULEAN}
                  customStyle={styles.name}
                />
                <Icons.RoundArrow width={24} height={24} />
              </Press>
            </View>
          )
        }
      >
        <Accordion.SuggestVaccinesChild
          data={schedules}
          listMasterVaccineChild={masters}
          childRangeMonth={childRangeMonth}
        />
      </RecordList>
      <Modal.BirthTime
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        childMonth={months}
        setRangeMonth={setChildRangeMonth}
      />
    </>
  );
};
