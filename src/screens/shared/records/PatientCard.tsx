import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import type { DateValue } from '@/utils/date';
import { dateText } from '@/utils/date';
import {
  handleDisplayAge,
  handleDisplayGender,
  handleDisplayHN,
  handleDisplayName,
  handleDisplayProfile,
} from '../display';
import type { MemberChoice } from '@/services/types/family';

interface PatientCardProps {
  member?: MemberChoice;
  /** The number of the visit or of the admission. */
  vn?: string | null;
  date?: DateValue;
  /** Where a stay ended. */
  until?: DateValue;
  /** "ipd" for a stay. */
  type?: string;
}

const STAY = require('@/assets/images/mock/SecondProfileBG.png');

/** Whose record this is, and of which visit. */
export const PatientCard = ({ member, vn, date, until, type }: PatientCardProps) => {
  const { language } = useText();
  const self = useAppSelector(userState).user;
  // A member without a name has none: the record is not the user's.
  const user = member ? undefined : self;
  const hospital = useAppSelector(selectCurrentHospital);
  const person = member ? member.detailsMember?.member_user : undefined;
  const isStay = type === 'ipd';
  const days = [date, until].filter(Boolean).map((day) => dateText(day, language));
  return (
    <Cards.MyProfile
      height={180}
      fullName={handleDisplayName(user, person)}
      src={isStay && STAY}
      vn={isStay && !member ? `AN ${vn || '-'}` : handleDisplayHN({ vn }, member ? member.patient : undefined)}
      age={handleDisplayAge(
        user,
        member ? member.detailsMember?.patient : undefined,
        hospital ? hospital.key : undefined,
      )}
      sex={handleDisplayGender(user, person)}
      imageMember={member ? handleDisplayProfile(member) : undefined}
      dateAppointment={days.join(' -\n')}
      type={type}
    />
  );
};
