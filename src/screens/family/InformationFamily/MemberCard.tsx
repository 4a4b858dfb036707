import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { DozEdave } from '@/screens/shared/DozEdave';
import type { Member } from '@/services/types/family';
import { textOf } from '@/utils/textOf';
import { PersonPicture } from '../components/PersonPicture';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const PICTURE = 102;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  row: { flexDirection: 'row', gap: 14 },
  person: { flex: 1, alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
  hospital: { flexDirection: 'row', justifyContent: 'space-between', gap: 14 },
  name: { flex: 1 },
});

interface MemberCardProps {
  member: Member;
  /** Absent where the fit points have no page. */
  onPoints?: () => void;
}

/** Who the member is, and which hospital's records the user may see. */
export const MemberCard = ({ member, onPoints }: MemberCardProps) => {
  const { language } = useText();
  const profile = member.member_user?.profile;
  return (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      <View style={styles.row}>
        <PersonPicture profile={profile} width={PICTURE} height={PICTURE} />
        <View style={styles.person}>
          <Typography.Default
            title={[profile?.firstname || '-', profile?.lastname].filter(Boolean).join(' ')}
            size={SIZE.S25}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          <Press onPress={onPoints} disabled={!onPoints}>
            <DozEdave point={member.dozedave?.dozedave_member?.point ?? 0} />
          </Press>
        </View>
      </View>
      <View>
        <Typography.Default title="โรงพยาบาลที่เปิดสิทธิการดูข้อมูล" size={SIZE.S20} color={GRAY.DIM_GRAY} />
        <View style={styles.hospital}>
          <Typography.Default
            title={textOf(member.patient?.account, 'name', language) ?? '-'}
            size={SIZE.S21}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
            customStyle={styles.name}
          />
          <Typography.Default title={`HN ${member.patient?.hn || '-'}`} size={SIZE.S21} color={GRAY.DARK_SHADE} />
        </View>
      </View>
    </Cards.Default>
  );
};
