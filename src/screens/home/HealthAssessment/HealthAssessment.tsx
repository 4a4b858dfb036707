import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Tabs } from '@/components/Tabs';
import { STYLES } from '@/constants/styles';
import { SelectCurrentHospital } from '@/screens/shared/hospitals/SelectCurrentHospital';
import { AssignmentForYou } from './AssignmentForYou';
import { AssignmentHistory } from './AssignmentHistory';
import { useHealthAssessment } from './useHealthAssessment';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  hospital: { flex: 8, alignItems: 'stretch', paddingTop: 10 },
});

const HealthAssessment = () => {
  const { offered, answered, reload, search, setSearch, isSearching } = useHealthAssessment();
  return (
    <View style={styles.ground}>
      <Header.Default isBack isImage title={<SelectCurrentHospital />} titleContainerStyle={styles.hospital} />
      <Tabs
        tabs={[
          {
            key: 'forYou',
            title: 'healthAssessment.assessmentForYou',
            content: (
              <AssignmentForYou
                list={offered}
                search={search}
                onSearch={setSearch}
                isSearching={isSearching}
                onRetry={reload}
              />
            ),
          },
          {
            key: 'history',
            title: 'healthAssessment.assessmentHistory',
            content: <AssignmentHistory list={answered} onRetry={reload} />,
          },
        ]}
      />
    </View>
  );
};

export default HealthAssessment;
