import { useEffect } from 'react';
import { storeOf, useAppDispatch } from '@/store';
import { getCountNotification } from '@/store/loaders/getCountNotification';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { resetPayment } from '@/store/payment';
import { setIsVitaroConfig } from '@/store/user';
import { Event } from '@/utils/Event';
import { flowInFront } from '@/utils/flows';
import { settings } from '@/utils/settings';

/** Turns events into changes of the shared state. */
export const EventControl = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const loadSmartNavigations = () => void dispatch(getSmartNavigations());
    const loadCount = () => void dispatch(getCountNotification());
    const forgetPayment = () => void storeOf(flowInFront()).dispatch(resetPayment());

    Event.on('GET_SMARTNAVIGATE', loadSmartNavigations);
    Event.on('GET_COUNT_NOTIFICATION', loadCount);
    Event.on('RESET_PAYMENT_HISTORY', forgetPayment);
    Event.on('MODE_QAR', (telemedicine) => {
      dispatch(setIsVitaroConfig(!telemedicine));
      settings.is_vitaroConfig = !telemedicine;
    });
    return () => {
      Event.off('GET_SMARTNAVIGATE', loadSmartNavigations);
      Event.off('GET_COUNT_NOTIFICATION', loadCount);
      Event.off('RESET_PAYMENT_HISTORY', forgetPayment);
      Event.off('MODE_QAR');
    };
  }, [dispatch]);

  return null;
};
