import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { RoundLogo } from '@/components/Images/RoundLogo';
import { Typography } from '@/components/Typography';
import type { Language } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { identityOf } from '@/screens/shared/display';
import { FormScreen } from '@/screens/shared/forms';
import type { Profile } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { longDateText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const LOGO = 45;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  hospital: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  value: { flexShrink: 1, maxWidth: '100%', marginLeft: 'auto' },
});

/** The server's summary of a person names the gender in Thai, whatever the language. */
const genderText = (gender: Profile['gender']): string => {
  if (!gender) return '-';
  return gender === 'male' ? 'ชาย' : 'หญิง';
};

export const summaryOf = (profile: Profile, language: Language): [label: string, value: string][] => {
  const { firstname, lastname, birth_date, gender, email, mobile_no } = profile;
  const { title, value } = identityOf(profile);
  return [
    ['myProfile.fullName', [firstname || '-', lastname].filter(Boolean).join(' ')],
    ['myProfile.dateOfBirth', longDateText(birth_date, language)],
    ['myProfile.gender', genderText(gender)],
    [title, value || '-'],
    ['myProfile.email', email || '-'],
    ['myProfile.phone', mobile_no || '-'],
  ];
};

/** Shows whose record a hospital has just linked. */
const ConfirmUserHospital = () => {
  const { language } = useText();
  const navigation = useAppNavigation();
  const { hospital } = useParams<'ConfirmUserHospital'>();
  const { user } = useAppSelector(userState);
  return (
    <FormScreen
      title="ยืนยันข้อมูล"
      footer={
        <Buttons.DefaultButton
          title="common.button.next"
          width="100%"
          onPress={() => navigation.navigate(ROUTER_PATH.AUTH_STACK.CONNECT_HOSPITAL, { hospital })}
        />
      }
    >
      <Cards.Default customStyle={styles.card}>
        <View style={styles.hospital}>
          <RoundLogo src={hospital?.image_uri} size={LOGO} />
          <View style={styles.name}>
            <Typography.Default
              title={textOf(hospital, 'name', language)}
              size={SIZE.S22}
              fontFamily={FAMILY.BOLD}
              color={BLUE.CERULEAN}
            />
            <Typography.Default title="appointment.patientData" color={GRAY.MATTERHORN} />
          </View>
        </View>
        <Dashes color={GRAY.GAINSBORO_PASTEL} />
        <Typography.LineText title="myProfile.myInfomation" size={SIZE.S22} />
        {summaryOf(user.profile ?? {}, language).map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Typography.Default title={label} size={SIZE.S20} color={GRAY.MATTERHORN} />
            <Typography.Default
              title={value}
              size={SIZE.S20}
              fontFamily={FAMILY.MEDIUM}
              textAlign="right"
              customStyle={styles.value}
            />
          </View>
        ))}
      </Cards.Default>
    </FormScreen>
  );
};

export default ConfirmUserHospital;
