import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { SearchField } from '@/screens/shared/SearchField';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { ClinicBlock } from '../parts/ClinicBlock';
import { WayCard } from '../parts/WayCard';
import { Doctors } from './Doctors';
import { filterDoctors } from './filterDoctors';
import { useDoctors } from './useDoctors';

const styles = StyleSheet.create({
  top: { gap: 24, paddingBottom: 24 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  filter: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#EBEBEB',
    borderRadius: 8,
    backgroundColor: STYLES.WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  filtered: { borderColor: STYLES.GREEN.PERSIAN, backgroundColor: STYLES.GREEN.GLACIER_BAY },
});

/** The doctors of a clinic, or a doctor whom the hospital chooses. */
const DoctorSelectByClinic = () => {
  const params = useParams<'DoctorSelectByClinic'>();
  const list = useDoctors(params);
  const { goBack } = useAppNavigation();
  const { t } = useText();
  const [text, setText] = useState('');
  const [onlyOnline, setOnlyOnline] = useState(false);
  const shown = list.items && filterDoctors(list.items, text, onlyOnline);

  const clinic = params.is_has_clinic ? list.items?.[0]?.clinic?.name || '-' : 'ทุกคลินิก';
  const top = (
    <View style={styles.top}>
      <ClinicBlock name={clinic} />
      <View style={styles.search}>
        <SearchField value={text} onChangeText={setText} placeholder="ค้นหา" customStyle={styles.field} />
        <Press
          role="switch"
          aria-checked={onlyOnline}
          aria-label={t('app.control.onlyOnlineClinics')}
          onPress={() => setOnlyOnline(!onlyOnline)}
          style={[styles.filter, onlyOnline && styles.filtered]}
        >
          <Icons.QarIcon image={require('@/assets/images/icons/qarFliter.png')} width={30} height={30} />
        </Press>
      </View>
      <WayCard title="ไม่ระบุแพทย์" detail="เราจะทำการเลือกแพทย์ที่เหมาะสมกับคุณ" onPress={goBack} />
    </View>
  );
  return <Doctors list={list} shown={shown} top={top} />;
};

export default DoctorSelectByClinic;
