import { useState } from 'react';
import type { Id } from '@/services/types/core';
import { useParams } from '@/utils/navigation';
import { DateAndTime } from './DateAndTime';
import { useMovedAppointment } from './useMovedAppointment';
import { useNewAppointment } from './useNewAppointment';

const NewAppointment = ({ canBook }: { canBook: boolean }) => (
  <DateAndTime {...useNewAppointment()} canBook={canBook} />
);

const MovedAppointment = ({ member_id }: { member_id?: Id }) => <DateAndTime {...useMovedAppointment(member_id)} />;

/** When the visit shall be. */
const AppointmentStep8 = () => {
  // As it was opened: whoever comes back here from the symptoms brings no parameters.
  const [params] = useState(useParams<'AppointmentStep8'>());
  return params.is_edit_appointment ? (
    <MovedAppointment member_id={params.member_id} />
  ) : (
    <NewAppointment canBook={params.can_online_appointment !== false} />
  );
};

export default AppointmentStep8;
