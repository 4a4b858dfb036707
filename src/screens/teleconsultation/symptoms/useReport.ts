import { useRef, useState } from 'react';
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
import { userState } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import { isInCall } from '@/utils/sparingCall';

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

/** What the person tells the clinic before the visit, in words and pictures. */
export const useReport = () => {
  const { t } = useText();
  const dispatch = useAppDispatch();
  const request = useRequest({ fromBeneath: true });
  const { hospital, clinic, symptom_1, symptom_2 } = useAppSelector(callingState);
  const { ombrixSiteConfig } = useAppSelector(userState);
  const sheetRef = useRef<SheetHandle>(null);
  const [text, setText] = useState('');
  const [photos, setPhotos] = useState<Photo[]>([]);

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
    };
    if (!photos.length) {
      Event.emit('CREATE_NEW_VISIT', visit);
      return;
    }
    const reply = await request(() => upload(photos), { silent: true });
    if (!reply) return;
    // Nobody waits longer for a doctor because of a picture.
    Event.emit('CREATE_NEW_VISIT', { ...visit, photos: (reply.success && reply.data) || [] });
    if (!reply.success) tellMissingPhotos(visit);
  };

  /** The platform takes pictures only with a new request, and that must not end a call that has begun. */
  const sendAgain = async (visit: AppEvents['CREATE_NEW_VISIT']) => {
    const reply = await request(() => upload(photos), { silent: true });
    if (!reply) return;
    if (!reply.success) tellMissingPhotos(visit);
    else if (!isInCall()) Event.emit('CREATE_NEW_VISIT', { ...visit, photos: reply.data ?? [] });
  };

  /** The person must not believe that the doctor sees them. */
  const tellMissingPhotos = (visit: AppEvents['CREATE_NEW_VISIT']) =>
    showAlert(t('app.photos.notSent'), t('app.photos.visitGoesOn'), [
      { text: t('app.photos.sendAgain'), onPress: () => void (isInCall() || sendAgain(visit)) },
      { text: t('app.photos.goOn'), style: 'cancel' },
    ]);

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
    removePhoto: (id: number) => setPhotos((before) => before.filter((photo) => photo.id !== id)),
    send,
  };
};
