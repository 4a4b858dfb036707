import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Tabs } from '@/components/Tabs';
import { STYLES } from '@/constants/styles';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { BoughtTab } from './BoughtTab';
import { ChildTab } from './ChildTab';
import { HistoryTab } from './HistoryTab';
import { SuggestionTab } from './SuggestionTab';
import { useVaccinesList } from './useVaccinesList';

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE } });

/** Which vaccines somebody should have, has paid for, and has had. */
const VaccinesList = () => {
  const { owner, suggestion, child, bought, history, add, leave } = useVaccinesList();
  const suggested =
    child && suggestion.isOn ? <ChildTab owner={owner} {...child} /> : <SuggestionTab owner={owner} {...suggestion} />;
  return (
    <View style={styles.ground}>
      <AndroidBackControl action={leave} />
      <HospitalHeader owner={owner} onBack={leave} />
      <Tabs
        tabs={[
          { key: 'suggested', title: 'vaccines.suggestVaccine', content: suggested },
          { key: 'bought', title: 'vaccines.boughtVaccine', content: <BoughtTab owner={owner} {...bought} /> },
          {
            key: 'history',
            title: 'vaccines.historyVaccine',
            content: <HistoryTab owner={owner} {...history} onAdd={add} />,
          },
        ]}
      />
    </View>
  );
};

export default VaccinesList;
