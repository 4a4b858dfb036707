import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { CodeField } from '@/screens/shared/forms';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppNavigation } from '@/utils/navigation';
import { CODE_LENGTH, typedCode } from './invitation';

const { GRAY, SIZE } = STYLES;
const { ADD_RELATIONS, SCAN_QR_CODE } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

const styles = StyleSheet.create({ texts: { gap: 4, marginBottom: 8 } });

/** Takes the code of somebody who wants to be looked after. */
const AddFamily = () => {
  const { navigate } = useAppNavigation();
  const [code, setCode] = useState('');
  const joinWith = () => navigate(ADD_RELATIONS, { codeInvite: code, formAddCaregiver: false, selectRelation: null });
  return (
    <StepScreen
      title="myFamily.addFamily"
      footer={
        <Buttons.DefaultButton
          title="common.button.confirm"
          disabled={code.length !== CODE_LENGTH}
          onPress={joinWith}
        />
      }
    >
      <Buttons.DefaultButton title="myFamily.scanInviteQr" onPress={() => navigate(SCAN_QR_CODE)} />
      <Typography.Default title="common.or" size={SIZE.S22} color={GRAY.DIM_GRAY} textAlign="center" />
      <View style={styles.texts}>
        <Typography.Heading title="myFamily.inputCode8digit" textAlign="center" />
        <Typography.Default
          title="myFamily.inviteCodeMemberAdd"
          size={SIZE.S20}
          color={GRAY.DIM_GRAY}
          textAlign="center"
        />
      </View>
      <CodeField
        code={code}
        length={CODE_LENGTH}
        onChange={(text) => setCode(typedCode(text))}
        label="myFamily.inputCode8digit"
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="off"
        autoFocus
      />
    </StepScreen>
  );
};

export default AddFamily;
