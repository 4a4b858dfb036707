import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Tabs } from '@/components/Tabs';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { BoughtTab } from './BoughtTab';
import { ChildTab } from './ChildTab';
import { HistoryTab } from './HistoryTab';
import { SuggestionTab } from './SuggestionTab';
import { useVaccinesList } from './useVaccinesList';

/** Which vaccines somebody should have, has paid for, and has had. */
const VaccinesList = () => {
  const { owner, suggestion, child, bought, history, add, leave } = useVaccinesList();
  const suggested =
    child && suggestion.isOn ? <ChildTab owner={owner} {...child} /> : <SuggestionTab owner={owner} {...suggestion} />;
  return (
    <Page isList header={<HospitalHeader owner={owner} onBack={leave} />}>
      <AndroidBackControl action={leave} />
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
    </Page>
  );
};

export default VaccinesList;
