import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { showAlert } from '@/platform/alert';
import { addPicture } from '@/platform/formPicture';
import { imagePicker, type Picked } from '@/platform/imagePicker';
import { ombrixService } from '@/services/ombrixService';
import type { SiteConfig } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import { callingState } from '@/store/callSteps';
import { tellFailure } from '@/store/modal';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { isWaiting, visitState } from '@/store/visit';
import { keepScreens } from '@/utils/closeScreens';
import { type AppEvents, Event } from '@/utils/Event';

type VisitRequest = AppEvents['CREATE_NEW_VISIT'];

const FORM = ['SymptomsCheckList_1', 'SymptomsCheckList_2'];
export const MOST_PHOTOS = 3;

export interface Photo {
  id: number;
  uri: string;
}

const upload = async (photos: Photo[]) => {
  const form = new FormData();
  for (const [index, { uri }] of photos.entries()) {
    await addPicture(form, `photo_files[${index}]`, uri, `photo-${index + 1}.jpg`);
  }
  return ombrixService.POST_TEMP_PHOTOS(form);
};

/** Whoever found the form again after the visit would ask for a second one. */
const useClosedWithVisit = () => {
  const toolkit = useNavigation();
  const isSent = useRef(false);
  useEffect(() => {
    const close = () => {
      if (isSent.current) keepScreens(toolkit, (routes) => routes.filter(({ name }) => !FORM.includes(name)));
    };
    Event.on('CLOSE_CONFERENCES', close);
    return () => Event.off('CLOSE_CONFERENCES', close);
  }, [toolkit]);
  return isSent;
};

/** What the person tells the clinic before the visit, in words and pictures. */
export const useReport = () => {
  const { t } = useText();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const request = useRequest({ fromBeneath: true });
  const { hospital, clinic, symptom_1, symptom_2 } = useAppSelector(callingState);
  const { ombrixSiteConfig } = useAppSelector(userState);
  const sheetRef = useRef<SheetHandle>(null);
  const sentRef = useClosedWithVisit();
  const [text, setText] = useState('');
  const [photos, setPhotos] = useState<Photo[]>([]);
  /** What was asked for without its pictures. */
  const [incomplete, setIncomplete] = useState<VisitRequest>();
  const isOpen = useAppSelector(isWaiting) && !!incomplete;
  // Once the doctor has called, or the visit is over, the question is too.
  useEffect(() => (isOpen ? () => setIncomplete(undefined) : undefined), [isOpen]);

  const add = async (pick: () => Promise<Picked>): Promise<boolean> => {
    if (photos.length >= MOST_PHOTOS) {
      showAlert('Limit Reached', 'You can only upload up to 3 images.');
      return false;
    }
    const picked = await pick();
    if (picked.outcome === 'done') {
      const { uri } = picked.picture;
      setPhotos((before) => [...before, { id: Date.now(), uri }]);
      return true;
    }
    // Another try would not help.
    if (picked.outcome === 'denied') showAlert('Error', t('app.device.allowCamera'));
    else if (picked.outcome !== 'cancelled') showAlert('Error', picked.message || t('common.error.tryAgain'));
    return false;
  };

  const send = async () => {
    if (!hospital || !clinic) {
      // The way here leads through both; without them no clinic would be called.
      dispatch(tellFailure());
      return;
    }
    const visit = {
      clinic_data: { id: clinic },
      account_id: hospital.id,
      patient_symptom: text,
      symptom_id: symptom_2 ? symptom_2.id : undefined,
      photo_ids: photos.map(({ id }) => id),
    };
    if (!photos.length) {
      sentRef.current = true;
      Event.emit('CREATE_NEW_VISIT', visit);
      return;
    }
    const reply = await request(() => upload(photos), { silent: true });
    if (!reply) return;
    if (!reply.success && visitState(getState()).place) {
      // Whoever waits already has the time for another try, and is asked about that place first.
      dispatch(tellFailure({ title: 'app.photos.notSent' }));
      return;
    }
    sentRef.current = true;
    // Nobody waits longer for a doctor because of a picture.
    Event.emit('CREATE_NEW_VISIT', { ...visit, photos: (reply.success && reply.data) || [] });
    if (!reply.success) setIncomplete(visit);
  };

  /** The platform takes pictures only with a new request, and that must not end a call that has begun. */
  const sendAgain = async (visit: VisitRequest) => {
    setIncomplete(undefined);
    const reply = await request(() => upload(photos), { silent: true });
    if (!reply || !isWaiting(getState())) return;
    if (reply.success) Event.emit('CREATE_NEW_VISIT', { ...visit, photos: reply.data ?? [], givesUpPlace: true });
    else setIncomplete(visit);
  };

  return {
    symptoms: [symptom_1, symptom_2].filter((one) => one !== false),
    text,
    setText,
    canAttach: (ombrixSiteConfig as SiteConfig).features?.can_upload_video === true,
    photos,
    sheetRef,
    takePhoto: () => add(() => imagePicker.fromCamera({ width: 300, height: 400 })),
    choosePhoto: async () => {
      if (await add(() => imagePicker.fromGallery({ width: 300, height: 300 }))) sheetRef.current?.close();
    },
    /** The person must not believe that the doctor sees them. */
    missing: {
      isOpen,
      onNo: () => setIncomplete(undefined),
      onYes: () => void (incomplete && sendAgain(incomplete)),
    },
    removePhoto: (id: number) => setPhotos((before) => before.filter((photo) => photo.id !== id)),
    send,
  };
};
