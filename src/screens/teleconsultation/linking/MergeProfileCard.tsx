import { StyleSheet, View } from 'react-native';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { User } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { Badge } from './Badge';
import type { Choices } from './mergeLogins';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const PICTURE = 62;

const styles = StyleSheet.create({
  card: {
    gap: 16,
    borderWidth: 1,
    borderColor: ORANGE.YELLOW,
    borderRadius: 16,
    padding: 16,
    backgroundColor: WHITE.WHITE,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { borderRadius: PICTURE / 2 },
  name: { flex: 1, gap: 6, alignItems: 'flex-start' },
  pairs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    borderTopWidth: 1,
    borderTopColor: GRAY.GRAY95,
    paddingTop: 12,
  },
  half: { width: '50%', paddingRight: 8 },
  whole: { width: '100%' },
});

const Pair = ({ label, value, isWide }: { label: string; value?: string | null; isWide?: boolean }) => (
  <View style={isWide ? styles.whole : styles.half}>
    <Typography.Default title={label} color={GRAY.DIM_GRAY} />
    <Typography.Default size={SIZE.S20} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE}>
      {value || '-'}
    </Typography.Default>
  </View>
);

/** The account that stays. */
export const MergeProfileCard = ({ user, linked }: { user: Partial<User>; linked: Choices }) => {
  const { language } = useText();
  const { profile, patients } = user;
  const hospitals = (patients ?? []).flatMap(({ account }) => textOf(account, 'shortname', language) || []);
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <Images.UploadProfile width={PICTURE} height={PICTURE} customStyle={styles.picture} />
        <View style={styles.name}>
          <Typography.Default
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
            customStyle={{ maxWidth: '100%' }}
          >
            {[profile?.firstname, profile?.lastname].filter(Boolean).join(' ')}
          </Typography.Default>
          <Badge text="บัญชีที่ใช้อยู่" />
        </View>
      </View>
      <View style={styles.pairs}>
        <Pair isWide label="เลขบัตรประชาชน" value={profile?.cid} />
        <Pair isWide label="อีเมล" value={linked.email} />
        <Pair isWide label="เบอร์โทร" value={linked.mobile_no} />
        <Pair label="Apple ID" value={linked.apple} />
        <Pair label="Google ID" value={linked.google} />
        <Pair isWide label="โรงพยาบาลที่ผูกไว้" value={hospitals.join(', ')} />
      </View>
    </View>
  );
};
