import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { listContent } from '@/screens/shared/StepScreen';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { renderColor, renderTitle } from './callStatus';
import { sampleCalls } from './samples';

const styles = StyleSheet.create({
  screen: { flex: 1 },
});

const Gap = () => <View style={{ height: 16 }} />;

/** The video calls that the person has had. */
const CallList = () => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const [now] = useState(() => new Date());
  return (
    <View style={styles.screen}>
      <HospitalHeader enableText={false} />
      <FlatList
        data={sampleCalls}
        keyExtractor={(_, index) => `${index}`}
        contentContainerStyle={listContent}
        ItemSeparatorComponent={Gap}
        renderItem={({ item }) => (
          <Cards.DashLine
            date={now}
            is_call
            is_medicine={item.is_medicine}
            image_uri={item.account.image_uri}
            customTitle={renderTitle(item.status)}
            status={renderColor(item.status)}
            contentData={[
              { title: 'แพทย์', value: textOf(item.doctor, 'name', language) },
              { title: 'คลินิก', value: item.clinic_name },
              { title: 'โรงพยาบาล', value: item.account.name },
            ]}
            onPress={() => navigate('CallHistoryDetails')}
          />
        )}
      />
    </View>
  );
};

export default CallList;
