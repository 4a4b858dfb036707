/*
 * Shows a sample queue card filled from the fixed EXAMPLE. Only the logo depends on the store.
 */
import type { SmartNavigation } from '@/services/types/home';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { QueueContent } from './cardContents';
import { CardFrame, Status } from './CardFrame';
import { queueState } from './smartCard';

/**
 * Its event goes through queueState, whose result is spread into Status; the whole item feeds
 * QueueContent.
 */
const EXAMPLE: SmartNavigation = {
  event: 'SOON',
  clinic: 'คลินิกอายุรกรรม',
  queue_no: 'A001',
  room: '1',
  room_queue_count: 3,
};

const LOGOS = {
  sv: require('@/assets/images/mock/sorvana.png'),
  bm: require('@/assets/images/mock/belmoraSignIn.png'),
};

/** How a place in a queue looks, without a real one. */
export const QueNavigation = () => {
  // Without a current hospital, or with a group other than 'sv', the `bm` logo is used.
  const hospital = useAppSelector(selectCurrentHospital);
  return (
    <CardFrame logo={LOGOS[hospital && hospital.group === 'sv' ? 'sv' : 'bm']} number="VN : -">
      <Status kind="doctor_queues" {...queueState(EXAMPLE.event)} />
      <QueueContent item={EXAMPLE} />
    </CardFrame>
  );
};
