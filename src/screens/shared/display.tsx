import { StyleSheet } from 'react-native';
import { Default as Picture } from '@/components/Images/Default';
import { STYLES } from '@/constants/styles';
import type { Profile, User } from '@/services/types/core';

type Person = { profile?: Profile | null };
type Count = number | null;
type MemberPatient = { hn?: string | null; age_year?: Count; age_month?: Count; age_day?: Count };

/** An empty record stands for no member too: the health records are then the user's own. */
const given = <Item extends object>(member?: Item | null | ''): Item | undefined =>
  member && Object.keys(member).length ? member : undefined;

export const handleDisplayName = (user?: Person | null, memberUser?: Person | null | ''): string => {
  const { firstname, lastname } = (given(memberUser) ?? user)?.profile ?? {};
  return [firstname, lastname].filter(Boolean).join(' ');
};

/** Whoever has no citizen id goes by the passport. */
export const identityOf = ({ cid, passport }: Profile) =>
  !cid && passport ? { title: 'myProfile.passport', value: passport } : { title: 'myProfile.cid', value: cid };

/** A member goes by the hospital number, the user by the number of the visit. */
export const handleDisplayHN = (item?: { vn?: string | null } | null, memberPatient?: MemberPatient | null | '') => {
  const member = given(memberPatient);
  return member ? (member.hn ?? '') : `VN ${item?.vn || '-'}`;
};

export const handleDisplayAge = (
  user: Partial<User> | null | undefined,
  memberPatient: MemberPatient | null | '' | undefined,
  accountKey: string | undefined,
): { year?: Count; month?: Count; day?: Count } => {
  const member = given(memberPatient);
  if (member) return { year: member.age_year, month: member.age_month, day: member.age_day };
  const own = user?.patients?.find(({ account }) => account?.key === accountKey);
  return { year: own?.patient_age_year, month: own?.patient_age_month, day: own?.patient_age_day };
};

export const handleDisplayGender = (user?: Person | null, memberUser?: Person | null | ''): Profile['gender'] =>
  (given(memberUser) ?? user)?.profile?.gender;

const styles = StyleSheet.create({
  picture: {
    borderRadius: 8,
    borderWidth: 1.5,
    borderColor: STYLES.ORANGE.YELLOW,
    backgroundColor: STYLES.WHITE.WHITE,
  },
});

/** The picture of the family member whose records are shown; nothing for the user. */
export const handleDisplayProfile = (member?: { detailsMember?: { member_user?: Person | null } | null } | null) =>
  member ? (
    <Picture
      src={member.detailsMember?.member_user?.profile?.profile_picture_uri}
      srcError={require('@/assets/images/mock/mockUser.png')}
      width={43}
      height={45}
      customStyle={styles.picture}
    />
  ) : null;
