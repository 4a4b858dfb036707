import { useRef } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/components/Accordion';
import { allergyGroups } from '@/components/Accordion/allergyGroups';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { handleDisplayName } from '@/screens/shared/display';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { WaitingRows } from '@/screens/shared/Waiting';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { Instructions } from './Instructions';
import { useAllergy } from './useAllergy';

type Known = Pick<ReturnType<typeof useAllergy>, 'owner' | 'record' | 'isLoading' | 'hasFailed' | 'refresh'>;

/** Only an answer of the hospital may say that there is no allergy. */
const Record = ({ owner, record, isLoading, hasFailed, refresh }: Known) => {
  const { language } = useText();
  if (!owner.hospital) return <Cards.NotFound textLine2="common.please_select_the_hospital" />;
  if (isLoading) return <WaitingRows />;
  if (hasFailed) return <LoadFailed onRetry={refresh} />;
  return allergyGroups(record, language).length ? (
    <Accordion.Allergy data={record} startsOpen />
  ) : (
    <Cards.NotFound textLine1="common.notFoundData" />
  );
};

/** What the person must not take, and what he or she should take with care. */
const Allergy = () => {
  const { isRefreshing, ...known } = useAllergy();
  const { user } = useAppSelector(userState);
  const sheetRef = useRef<SheetHandle>(null);
  return (
    <>
      <Page
        header={<HospitalHeader owner={known.owner} />}
        gap={20}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={known.refresh} />}
      >
        <Cards.MyProfile
          height={STYLES.DIMENSIONS_WIDTH * 0.35}
          fullName={handleDisplayName(user) || '-'}
          vn={`HN: ${known.owner.hospital?.patient?.hn || '-'}`}
          customLeftComponent={
            <Buttons.OutlineButton
              title="myhealth.allergy.instructions"
              rightIcon
              ph={14}
              onPress={() => sheetRef.current?.present()}
            />
          }
          customRightComponent={<View />}
        />
        <Typography.LineText
          title="myhealth.allergy.sideEffect"
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
        />
        <Record {...known} />
      </Page>
      <Instructions sheetRef={sheetRef} />
    </>
  );
};

export default Allergy;
