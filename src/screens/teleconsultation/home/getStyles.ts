import { StyleSheet } from 'react-native';
import { EDGE, STYLES } from '@/constants/styles';
import { BAR_HEIGHT } from './QarTab';

const { GRAY, ORANGE, QAR, WHITE } = STYLES;

export const getStyles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  grow: { flex: 1 },
  /** The sheet reaches below the window while it is lifted, and the bar lies over its end. */
  content: {
    gap: 20,
    paddingHorizontal: EDGE,
    paddingTop: 4,
    paddingBottom: STYLES.DIMENSIONS_HEIGHT * 0.1 + BAR_HEIGHT + 60,
  },
  services: { flexDirection: 'row', gap: 8, paddingHorizontal: EDGE, paddingBottom: 16 },
  service: { flex: 1, alignItems: 'center', gap: 6 },
  serviceTile: {
    width: 56,
    height: 56,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: GRAY.GRAYE5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  serviceIcon: { width: 40, height: 40 },
  benefits: { borderRadius: 12, padding: 16, gap: 16 },
  benefitsHead: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  consult: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  handset: { width: 28, height: 28 },
  privilege: { width: 44, height: 56 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  count: {
    minWidth: 24,
    height: 24,
    borderRadius: 12,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ORANGE.CRUSTA,
  },
  /** The cards bring space of their own. */
  appointments: { marginTop: -20 },
  /** Rows that scroll sideways reach the window's edges. */
  wide: { marginHorizontal: -EDGE },
  doctors: { backgroundColor: QAR.STEELBLUE },
  doctorsRow: { gap: 16, padding: EDGE },
  doctorsHead: { width: 130, justifyContent: 'center', gap: 4 },
  cloudDoctor: { width: 96, height: 96 },
  more: {
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 22,
    paddingHorizontal: 20,
    marginTop: 8,
    backgroundColor: QAR.YELLOW,
  },
  clinics: { gap: 16, paddingVertical: 4, paddingHorizontal: EDGE },
  clinic: {
    width: 124,
    minHeight: 150,
    alignItems: 'center',
    gap: 4,
    borderRadius: 8,
    padding: 10,
    backgroundColor: WHITE.WHITE,
    boxShadow: '0px 1px 4px 0px rgba(0, 0, 0, 0.16)',
  },
  clinicIcon: { borderRadius: 8 },
});
