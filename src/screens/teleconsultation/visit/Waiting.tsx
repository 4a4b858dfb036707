import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FrontCamera } from '@/platform/camera';
import { Page } from '@/screens/shared/Page';
import { useWaiting } from './useWaiting';
import { VisitHead } from './VisitHead';
import { VoiceLevel } from './VoiceLevel';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 0 },
  lines: { gap: 4 },
  preview: {
    flexGrow: 1,
    width: '80%',
    minHeight: 220,
    maxHeight: 380,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#EEF4F7',
  },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

const spinner = (
  <View style={styles.middle}>
    <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
  </View>
);

/** Nothing is on its way until the person allows it. */
const noPicture = (
  <View style={styles.middle}>
    <Icons.QarIcon
      image={require('@/assets/images/icons/qarVideoIcon.png')}
      width={72}
      height={72}
      tintColor={GRAY.SILVER}
    />
  </View>
);

/** Before the visit: camera and microphone are allowed, and the person sees that they work. */
const Waiting = () => {
  const { isAllowed, isInFront, start } = useWaiting();
  return (
    <Page
      header={<VisitHead />}
      gap={24}
      scroll={{ contentContainerStyle: styles.content }}
      footer={<Buttons.DefaultButton title="เริ่มรับคำปรึกษา" width="100%" disabled={!isAllowed} onPress={start} />}
    >
      <View style={styles.lines}>
        <Typography.Default title="กรุณา" textAlign="center" color={GRAY.DARK_SHADE} />
        <Typography.Default
          title="“เปิดการเข้าถึงไมโครโฟนและกล้อง”"
          size={SIZE.S22}
          fontFamily={FAMILY.BOLD}
          textAlign="center"
          color={STYLES.BLUE.CERULEAN}
        />
        <Typography.Default title="บนอุปกรณ์ของท่าน" textAlign="center" color={GRAY.DARK_SHADE} />
      </View>
      {/* A second question beside the first one would confuse. */}
      {isAllowed === undefined || !isInFront ? (
        <View style={styles.preview}>{spinner}</View>
      ) : (
        <FrontCamera key={String(isAllowed)} waiting={isAllowed ? spinner : noPicture} style={styles.preview} />
      )}
      <View style={styles.lines}>
        <Typography.Default title="กรุณาตรวจสอบสัญญาณเสียงจาก" textAlign="center" color={GRAY.DARK_SHADE} />
        <Typography.Default title="ไมโครโฟนของท่านก่อนเข้ารับบริการ" textAlign="center" color={GRAY.DARK_SHADE} />
      </View>
      <VoiceLevel />
    </Page>
  );
};

export default Waiting;
