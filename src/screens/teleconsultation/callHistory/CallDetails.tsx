import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { dateTimeText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { sampleAdvice, sampleCall, sampleDelivery } from './samples';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  medicine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});

const Title = ({ title }: { title: string }) => <Typography.Heading rank="card" title={title} />;

const RenderText = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.line}>
    <Typography.Default title={label} size={SIZE.S20} color={GRAY.DIM_GRAY} customStyle={styles.half} />
    <Typography.Default title={value || '-'} size={SIZE.S20} color={GRAY.DARK_SHADE} customStyle={styles.half} />
  </View>
);

/** What came of a video call, and where its medicines are. */
const CallDetails = () => {
  const { language } = useText();
  const [call] = useState(() => sampleCall(new Date()));
  return (
    <Page isImage isSubImgHeader title="รายละเอียดโทรเวชกรรม" scroll={{ bounces: false }}>
      <Cards.TrackingRequestQAR initialValue={sampleDelivery} account={call.account} vn_an={call.vn_an} />
      <Cards.Default pd={16} customStyle={styles.card}>
        <Title title="ข้อมูลรับคำปรึกษา" />
        <RenderText label="แพทย์:" value={textOf(call.doctor, 'name', language)} />
        <RenderText label="คลินิก:" value={call.clinic_name} />
        <RenderText label="โรงพยาบาล:" value={call.account.name} />
        <RenderText label="วันเวลาที่เข้ารับบริการ:" value={dateTimeText(call.coming_at, language)} />
        <Title title="คำแนะนำจากแพทย์" />
        <Typography.Default title={sampleAdvice} size={SIZE.S20} color={GRAY.DARK_SHADE} />
      </Cards.Default>
      {call.medicine_details.map(({ name, qty }) => (
        <Cards.Default key={name} pd={14} customStyle={styles.medicine}>
          <Ring size={50} color={GREEN.BERMUDA}>
            <Icons.Medicine width={30} height={30} />
          </Ring>
          <Typography.Default
            title={name}
            numberOfLines={2}
            size={SIZE.S21}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
            customStyle={styles.half}
          />
          <Typography.Default title={`x ${qty}`} size={SIZE.S20} color={GRAY.DIM_GRAY} />
          <Onward />
        </Cards.Default>
      ))}
    </Page>
  );
};

export default CallDetails;
