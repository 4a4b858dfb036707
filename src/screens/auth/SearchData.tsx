import { ActivityIndicator } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useSearchData } from './useSearchData';

/** Looks for the hospitals that know the person. */
const SearchData = () => {
  const { state, id, getProfile, register } = useSearchData();
  const { t } = useText();
  const ways = {
    searching: undefined,
    notFound: <Buttons.DefaultButton title="login.register" width="100%" onPress={register} />,
    failed: <Buttons.DefaultButton title="login.searchAgain" width="100%" onPress={getProfile} />,
  };
  return (
    <ResultScreen footer={ways[state]}>
      <AndroidBackControl exit />
      {state === 'searching' && (
        <Intro Icon={Icons.SearchData} title="login.plsWaitMoment" subtitle="login.plsWaitMomentSub">
          <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
        </Intro>
      )}
      {state === 'notFound' && (
        <Intro
          Icon={Icons.SearchData}
          title="login.couldNotFindHospital"
          subtitle={id ? t('app.signIn.mayBeMistyped', { id }) : undefined}
        />
      )}
      {state === 'failed' && (
        <Intro Icon={Icons.SearchData} title="common.error.exception" subtitle="common.error.tryAgain" />
      )}
    </ResultScreen>
  );
};

export default SearchData;
