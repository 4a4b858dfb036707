import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { Tabs } from '@/components/Tabs';
import { Content, Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import type { HospitalAccount } from '@/services/types/core';
import { useSelectHospital } from './useSelectHospital';

interface AccountsProps {
  accounts: HospitalAccount[];
  chosen?: HospitalAccount;
  onChoose: (account: HospitalAccount) => void;
}

const Accounts = ({ accounts, chosen, onChoose }: AccountsProps) => {
  if (!accounts.length) {
    return (
      <Middle>
        <Cards.NotFound />
      </Middle>
    );
  }
  return (
    <Content>
      <HospitalTiles
        title="appointment.hasRecords"
        accounts={accounts}
        isChosen={({ key }) => key === chosen?.key}
        onPress={onChoose}
      />
    </Content>
  );
};

/** Which hospital's images the copy shall hold. */
const SelectHospital = () => {
  const { isLoaded, hasFailed, reload, accountsOf, chosen, choose, selectHospital } = useSelectHospital();
  const render = (brand: HospitalAccount['group']) => (
    <Accounts accounts={accountsOf(brand)} chosen={chosen} onChoose={choose} />
  );
  const renderSv = () => render('sv');
  const renderBm = () => render('bm');
  return (
    <Page
      title="appointment.step2Subtitle2"
      of={{ hasFailed, reload }}
      isList
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!chosen} onPress={selectHospital} />}
    >
      {isLoaded && (
        <Tabs
          first={!accountsOf('sv').length && accountsOf('bm').length ? 'bm' : 'sv'}
          tabs={[
            { key: 'sv', title: 'appointment.step2HospitalTab.sv', content: renderSv() },
            { key: 'bm', title: 'appointment.step2HospitalTab.bm', content: renderBm() },
          ]}
        />
      )}
    </Page>
  );
};

export default SelectHospital;
