/*
 * Draws the current appointment as a full-height slip and saves it as a picture when the store
 * asks for it. A flag in the appointment slice is the trigger: when it turns true, the effect
 * captures the view, opens the result modal and sets the flag back. The record comes from the
 * store too, so the component needs no props. It has to stay mounted with a record, because the
 * capture reads the view that is on screen.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { capture } from '@/platform/capture';
import { useAppDispatch, useAppSelector } from '@/store';
import { getCurrentAppointment, setIsSavePictureAppointment } from '@/store/appointment';
import { setModalSavePic } from '@/store/modal';
import type { RootState } from '@/store/types';
import { hospitalNameOf, nameOf, patientOf, phoneOf } from './details';
import { DetailRow, Examiner, Heading, Identity, Remark } from './slipParts';

const EDGE = 16;
const isWanted = (state: RootState) => state.rootReducer.appointment.isSavePictureAppointment;

const styles = StyleSheet.create({
  slip: { position: 'absolute', top: 0, left: 0, right: 0, margin: EDGE, minHeight: STYLES.DIMENSIONS_HEIGHT },
  content: { paddingHorizontal: EDGE, paddingBottom: 32, gap: EDGE },
  rows: { gap: 8 },
});

/** The appointment as a picture to keep. It lies unseen behind the details, ready to be taken at once. */
export const SlipAppointment = () => {
  // Handed to the capture as a ref, which is read when a picture is wanted.
  const slip = useRef<View>(null);
  const record = useAppSelector(getCurrentAppointment);
  const wanted = useAppSelector(isWanted);
  const dispatch = useAppDispatch();
  const { language } = useText();
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    // Setting the flag back runs the effect once more; this stops that second run.
    if (!wanted) return;
    const handleSavePicture = async () => {
      const outcome = await capture.savePicture(slip, 'appointment');
      // 'done' reports success and other outcomes failure, except 'denied', which opens no result
      // modal here.
      if (outcome !== 'denied') dispatch(setModalSavePic({ isOpen: true, isSuccess: outcome === 'done' }));
      // Comes after the capture and also after 'denied'. Were the flag left true, the next request
      // would change nothing and the effect would not run again.
      dispatch(setIsSavePictureAppointment(false));
    };
    void handleSavePicture();
  }, [wanted, dispatch]);

  // Stands below the hooks, which must run in the same order on every render.
  if (!record) return null;
  // Fewer rows than on the card. The labels differ from each other, so they can serve as keys.
  const rows: [label: string, value: string][] = [
    ['appointment.hospital', hospitalNameOf(record, language)],
    ['appointment.clinic2', nameOf(record.clinic, language)],
    ['appointment.medRight', nameOf(record.med_right, language)],
    ['appointment.patientName', patientOf(record, language)],
    ['appointment.phone', phoneOf(record)],
  ];
  // `collapsable={false}` keeps Android from flattening the view away, which would leave the
  // capture without a native view. The top padding depends on the bottom inset: with one, a width
  // of 390 gives 117; without one, a top inset of 20 gives 60, and no top inset gives the minimum
  // of 32.
  return (
    <View ref={slip} collapsable={false} style={styles.slip} aria-hidden pointerEvents="none">
      <Image
        source={require('@/assets/images/mock/BgLineShadow.png')}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.content, { paddingTop: bottom ? STYLES.DIMENSIONS_WIDTH * 0.3 : Math.max(top * 3, 32) }]}>
        <Identity record={record} withNumber />
        <Heading />
        <Examiner record={record} />
        <View style={styles.rows}>
          {rows.map(([label, value]) => (
            <DetailRow key={label} label={label} value={value} />
          ))}
        </View>
        <Remark title="appointment.ifXray" />
      </View>
    </View>
  );
};
