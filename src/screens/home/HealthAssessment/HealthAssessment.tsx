import { Tabs } from '@/components/Tabs';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { AssignmentForYou } from './AssignmentForYou';
import { AssignmentHistory } from './AssignmentHistory';
import { useHealthAssessment } from './useHealthAssessment';

const HealthAssessment = () => {
  const { offered, answered, reload, search, setSearch, isSearching } = useHealthAssessment();
  return (
    <Page isList header={<HospitalHeader />}>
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
    </Page>
  );
};

export default HealthAssessment;
