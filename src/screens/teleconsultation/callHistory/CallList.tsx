import { useState } from 'react';
import { View } from 'react-native';
import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import { ContentList } from '@/screens/shared/Content';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { renderColor, renderTitle } from './callStatus';
import { sampleCalls } from './samples';

const Gap = () => <View style={{ height: 16 }} />;

const Call = ({ call, date, onPress }: { call: (typeof sampleCalls)[number]; date: Date; onPress: () => void }) => {
  const { language } = useText();
  return (
    <Cards.DashLine
      date={date}
      is_call
      is_medicine={call.is_medicine}
      image_uri={call.account.image_uri}
      customTitle={renderTitle(call.status)}
      status={renderColor(call.status)}
      contentData={[
        { title: 'แพทย์', value: textOf(call.doctor, 'name', language) },
        { title: 'คลินิก', value: call.clinic_name },
        { title: 'โรงพยาบาล', value: call.account.name },
      ]}
      onPress={onPress}
    />
  );
};

/** The video calls that the person has had. */
const CallList = () => {
  const { navigate } = useAppNavigation();
  const [now] = useState(() => new Date());
  return (
    <Page isList header={<HospitalHeader enableText={false} />}>
      <ContentList
        data={sampleCalls}
        keyExtractor={(_, index) => `${index}`}
        ItemSeparatorComponent={Gap}
        renderItem={({ item }) => <Call call={item} date={now} onPress={() => navigate('CallHistoryDetails')} />}
      />
    </Page>
  );
};

export default CallList;
