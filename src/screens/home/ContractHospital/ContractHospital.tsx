import { useState } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { LoadFailed } from '@/components/LoadFailed';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { FormScreen } from '@/screens/shared/forms';
import { HospitalTabs } from '@/screens/shared/hospitals/HospitalTabs';
import { accountService } from '@/services/accountService';
import type { HospitalAccount } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';

const getHospitals = async () => {
  const reply = await accountService.GET_ACCOUNT_WITH_PATIENT({ is_all_account: true });
  return reply.success && !Array.isArray(reply.data) ? { success: false as const } : reply;
};

/** Chooses the hospital whose address the person wants. */
const ContractHospital = () => {
  const { navigate } = useAppNavigation();
  const { data: accounts, hasFailed, reload } = useLoad(getHospitals, [], { covers: true });
  const [hospital, setHospital] = useState<HospitalAccount>();
  return (
    <FormScreen
      title="contractCompany.hospitalInformation"
      detail="contractCompany.selectViewInfo"
      footer={
        <Buttons.DefaultButton
          title="common.button.next"
          width="100%"
          disabled={!hospital}
          onPress={() => hospital && navigate(ROUTER_PATH.HOME_STACK.DETAILS_CONTRACT_HOSPITAL, { hospital })}
        />
      }
    >
      {hasFailed && (
        <View style={{ paddingTop: 48 }}>
          <LoadFailed onRetry={reload} />
        </View>
      )}
      {!!accounts && <HospitalTabs accounts={accounts} selected={hospital} onSelect={setHospital} />}
    </FormScreen>
  );
};

export default ContractHospital;
