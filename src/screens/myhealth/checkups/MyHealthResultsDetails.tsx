import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/components/Accordion';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { ScrolledTabs } from '@/components/Tabs/ScrolledTabs';
import { EDGE } from '@/constants/styles';
import { useText } from '@/lang';
import { handleDisplayProfile } from '@/screens/shared/display';
import { Page } from '@/screens/shared/Page';
import { dateText } from '@/utils/date';
import { DoctorSummary, ResultPage, VitalSigns } from './resultPages';
import { useMyHealthResultsDetails } from './useMyHealthResultsDetails';

const styles = StyleSheet.create({
  patient: { paddingHorizontal: EDGE, paddingVertical: 12 },
});

/** One check-up: what the doctor says, and every result. */
const MyHealthResultsDetails = () => {
  const { showPage, member, doctor, name, hn, detail, hospital, vitalSigns, labs, xrays } = useMyHealthResultsDetails();
  const { language } = useText();
  const tabs = [
    {
      key: 'DoctorResult',
      title: 'myhealth.resultDoctor',
      part: detail,
      isEmpty: !Object.keys(detail.data ?? {}).length,
      content: <DoctorSummary detail={detail.data} doctor={doctor} />,
    },
    {
      key: 'VitalSigns',
      title: 'myhealth.vitalSigns',
      part: detail,
      isEmpty: !vitalSigns.length,
      content: <VitalSigns vitalSigns={vitalSigns} />,
    },
    {
      key: 'ResultsLabs',
      title: 'myhealth.labResults',
      part: labs,
      isEmpty: !labs.groups.length,
      content: <Accordion.ResultXRay data={labs.groups} />,
    },
    {
      key: 'RadiologicalEffects',
      title: 'myhealth.radioEffects',
      part: xrays,
      isEmpty: !xrays.list.length,
      content: <Accordion.ResultRadiologicalEffects data={xrays.list} hospitalKey={detail.data?.account?.key} />,
    },
  ];
  return (
    <Page isList header={null}>
      <ScrolledTabs
        header={<Header.Default isBack title="myhealth.dayMeetDoctor" detail={hospital} />}
        above={
          <View style={styles.patient}>
            <Cards.MyProfile
              height={170}
              fullName={name}
              vn={`HN : ${hn}`}
              imageMember={member && handleDisplayProfile({ detailsMember: member })}
              dateAppointment={dateText(detail.data?.visit_date, language)}
              customLeftComponent={<View />}
            />
          </View>
        }
        first={showPage}
        tabs={tabs.map(({ key, title, part, isEmpty, content }) => ({
          key,
          title,
          content: (
            <ResultPage title={title} part={part} isEmpty={isEmpty}>
              {content}
            </ResultPage>
          ),
        }))}
      />
    </Page>
  );
};

export default MyHealthResultsDetails;
