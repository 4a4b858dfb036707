import { useEffect, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { usePagedList } from '@/hooks/usePagedList';
import { clinicOf, isChosen, useBooking, useTurnBack } from '@/screens/shared/appointments/booking';
import { clinicService } from '@/services/clinicService';
import type { Doctor } from '@/services/types/appointment';
import { useAppNavigation } from '@/utils/navigation';
import { useSearch } from '../components';

const { STEP_8 } = ROUTER_PATH.APPOINTMENT_STACK;
const SEARCH_AFTER_MS = 1500;

type Favourite = Doctor['me'];

export const useAppointmentStep7 = () => {
  const { read, change } = useBooking();
  const navigation = useAppNavigation();
  const goBack = useTurnBack('AppointmentStep7');
  const [chosen] = useState(() => {
    const { item_5, item_6 } = read();
    return isChosen(item_6) ? item_6 : clinicOf({ item_5 });
  });
  const clinicId = chosen?.id ?? '';
  const { data: clinic, isLoading: isCovered } = useLoad(clinicService.GET_CLINIC_BY_ID, [clinicId], {
    covers: true,
    card: true,
  });
  useEffect(() => {
    if (clinic) change({ item_6: clinic });
  }, [clinic, change]);

  const search = useSearch(SEARCH_AFTER_MS);
  const { items, ...list } = usePagedList(
    clinicService.GET_DOCTORS_LIST_BY_CLINIC_ID,
    [clinicId, { per_page: 9, keyword: search.keyword || undefined, order_by: 'ASC' }],
    { keeps: true },
  );

  /** Hearts that were pressed since the list came. */
  const [favourites, setFavourites] = useState<Record<Doctor['id'], Favourite>>({});
  useOnReturn(() => void list.refresh().then(() => setFavourites({})));

  return {
    ...list,
    /** As it was chosen, until the whole record comes. */
    clinic: clinic ?? chosen,
    /** The loading modal says so: a second sign of waiting beneath it is one too many. */
    isCovered,
    search,
    doctors: items?.map((doctor) => (doctor.id in favourites ? { ...doctor, me: favourites[doctor.id] } : doctor)),

    /** Some servers answer with the whole doctor, some with what is new alone. */
    handleCallBack: (id: Doctor['id'], relation: unknown) => {
      const { me = relation } = relation as { me?: Favourite };
      setFavourites((before) => ({ ...before, [id]: me as Favourite }));
    },
    handleCanAppointment: (doctor: Doctor) => {
      change({ item_7: doctor });
      navigation.navigate(STEP_8, { can_online_appointment: doctor.can_online_appointment });
    },
    handleNotSpecificAppointment: () => {
      change({ item_7: 'NoneDoctor' });
      navigation.navigate(STEP_8, { can_online_appointment: true });
    },
    goBack,
  };
};
