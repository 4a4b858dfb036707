import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { usePagedList } from '@/hooks/usePagedList';
import { useText } from '@/lang';
import { ContentList } from '@/screens/shared/Content';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
import { clinicService } from '@/services/clinicService';
import type { Symptom, SymptomGroup } from '@/services/types/appointment';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { PictureTileList } from '../components';

const { BLUE, FAMILY, GRAY, GREEN, SIZE } = STYLES;

const styles = StyleSheet.create({
  subtitle: { paddingHorizontal: EDGE, paddingTop: 16, paddingBottom: 8 },
  row: { marginBottom: 12 },
});

const Symptoms = ({ group }: { group: SymptomGroup }) => {
  const { language } = useText();
  const navigation = useAppNavigation();
  const [selectedId, setSelectedId] = useState<Symptom['id']>();
  const nameOf = (symptom: Symptom) => textOf(symptom, 'name', language) || '-';
  const inOrder = [...(group.symptoms ?? [])].sort((one, other) => nameOf(one).localeCompare(nameOf(other), language));

  return (
    <ContentList
      data={inOrder}
      ListEmptyComponent={<Cards.NotFound />}
      renderItem={({ item }) => {
        const isSelected = item.id === selectedId;
        return (
          <View style={styles.row}>
            <Inputs.CheckBox
              disabledRadio
              title={nameOf(item)}
              width="100%"
              height={52}
              color={isSelected ? BLUE.CERULEAN : GRAY.DARK_SHADE}
              fontFamily={isSelected ? FAMILY.BOLD : FAMILY.REGULAR}
              borderColorItem={isSelected ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
              onPress={() => {
                setSelectedId(item.id);
                navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.SEARCH_CLINIC_APPOINTMENT, { symptoms: item });
              }}
            />
          </View>
        );
      }}
    />
  );
};

/** What the person suffers from: the group first, then the symptom. */
export const SymptomGroups = ({ onBack }: { onBack: () => void }) => {
  const [group, setGroup] = useState<SymptomGroup>();
  const groups = usePagedList(clinicService.GET_SYMPTOM_GROUP_LIST, [{ per_page: 12 }]);

  const list = groups.isLoading ? <Waiting /> : <PictureTileList list={groups} onPress={setGroup} />;

  return (
    <StepScreen
      step="appointment.step6"
      title={group ? 'appointment.chooseSymptomsSub' : 'appointment.chooseSymptomsMain'}
      progress={0.65}
      onBack={group ? () => setGroup(undefined) : onBack}
      isList
      top={
        <View style={styles.subtitle}>
          <Typography.Default
            title={group ? 'appointment.subTitlechooseSymptomsSub' : 'appointment.subTitlechooseSymptomsMain'}
            size={SIZE.S22}
            color={GRAY.DARK_SHADE}
          />
        </View>
      }
    >
      {group ? <Symptoms group={group} /> : list}
    </StepScreen>
  );
};
