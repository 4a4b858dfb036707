import { StyleSheet, View } from 'react-native';
import { Tabs } from '@/components/Tabs';
import { STYLES } from '@/constants/styles';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { AssignmentForYou } from './AssignmentForYou';
import { AssignmentHistory } from './AssignmentHistory';
import { useHealthAssessment } from './useHealthAssessment';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
});

const HealthAssessment = () => {
  const { offered, answered, reload, search, setSearch, isSearching } = useHealthAssessment();
  return (
    <View style={styles.ground}>
      <HospitalHeader />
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
