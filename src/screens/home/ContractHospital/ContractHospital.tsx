import { useState } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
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
  const { data: accounts, hasFailed, reload } = useLoad(getHospitals, [], { covers: true, card: true });
  const [hospital, setHospital] = useState<HospitalAccount>();
  return (
    <FormScreen
      titleContainerStyle={{ flex: 8, paddingVertical: 8 }}
      title={
        <Typography.Default
          title="contractCompany.hospitalInformation"
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.BLUE.CERULEAN}
          textAlign="center"
        />
      }
      detail={
        <Typography.Default title="contractCompany.selectViewInfo" color={STYLES.GRAY.MATTERHORN} textAlign="center" />
      }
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
