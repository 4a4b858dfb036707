import { useState } from 'react';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { DOCTOR, DOCTOR_PICTURE, PACKAGE_PICTURE, requests } from './samples';
import { Row, Section } from './Section';

const nothing = () => {};
const HOSPITALS = ['ศรีนครินทร์', 'Sorvana', 'โรงพยาบาลในเครือที่มีชื่อยาวมาก'];
const ZONES = ['เช้า', 'บ่าย', 'เย็น'];

/** The first of each kind is chosen at the start, the last can't be. */
const Tiles = () => {
  const [chosen, choose] = useState(0);
  const state = (at: number) => ({ isActive: chosen === at, disabled: at === 2, onPress: () => choose(at) });
  const tiles = [0, 1, 2];
  return (
    <>
      <Row>
        {tiles.map((at) => (
          <Cards.SelectDate key={at} day={at + 1} month="ม.ค." {...state(at)} />
        ))}
      </Row>
      <Row>
        {tiles.map((at) => (
          <Cards.SelectTime key={at} title={`0${at + 7}:00`} {...state(at)} />
        ))}
      </Row>
      <Row>
        {tiles.map((at) => (
          <Cards.SelectZone key={at} title={ZONES[at]} {...state(at)} />
        ))}
      </Row>
      <Row>
        {tiles.map((at) => (
          <Cards.Hospital key={at} isChoose nickname={HOSPITALS[at]} active={chosen === at} {...state(at)} />
        ))}
      </Row>
      <Row>
        <Cards.HospitalLogo isChoose width="40%" group="sv" active={chosen === 0} onPress={() => choose(0)} />
        <Cards.HospitalLogo isChoose width="40%" group="bm" active={chosen === 1} onPress={() => choose(1)} />
      </Row>
    </>
  );
};

export const CardSection = () => (
  <Section title="Card">
    <Cards.Default width={100} height={50}>
      <Typography.Default title="put children here" />
    </Cards.Default>
    <Cards.Doctor {...DOCTOR} iconDoctor={DOCTOR_PICTURE} onPressDoctor={nothing} />
    <Cards.Doctor {...DOCTOR} onPressDoctor={nothing} />
    <Cards.MyProfile />
    <Cards.NotFound textLine1="ไม่พบเลยเจ้าค่า" textLine2="หลังเข้ารับบริการตรวจภายใน 15 วัน" />
    <Cards.PackageCard image={PACKAGE_PICTURE} title="Hello" price="฿1,676" />
    <Tiles />
    <Row>
      <Cards.ClinicTopRank title="หู คอ จมูก" onPressClinic={nothing} />
      <Cards.ClinicTopRank title="หู คอ จมูก" typeKey="TELE" onPressClinic={nothing} />
    </Row>
    <Cards.Assessment title="แบบประเมินสุขภาพ" type="evaluation" questionsCount={12} onPress={nothing} />
    <Cards.DashLine
      date="2024-03-05"
      status="DEFAULT"
      customTitle="Vitaro"
      contentData={[{ title: 'VN', value: '123' }, { title: 'HN' }]}
    />
    {requests.map((request, i) => (
      <Cards.TrackingRequest key={i} initialValue={request} onPress={nothing} />
    ))}
    <Cards.TrackingRequestQAR initialValue={requests[1]} vn_an="VN-123" onPress={nothing} />
  </Section>
);
