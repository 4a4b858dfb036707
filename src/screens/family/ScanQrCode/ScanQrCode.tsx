import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { CodeCamera } from '@/platform/codeScanner';
import { useAppNavigation } from '@/utils/navigation';
import { useScanQrCode } from './useScanQrCode';
import { Viewfinder } from './Viewfinder';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;
const UPLOAD = STYLES.DIMENSIONS_WIDTH * 0.15;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: WHITE.WHITE },
  camera: { flex: 1, overflow: 'hidden' },
  blocked: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  upload: { alignItems: 'center', gap: 4, paddingTop: 16 },
});

/** Reads an invitation from a code in front of the camera, or from a picture. */
const ScanQrCode = () => {
  const { bottom } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  const { canScan, isAllowed, isCameraOn, getScanQrCode, handleUploadQrCode, openSettings } = useScanQrCode();
  return (
    <View style={styles.ground}>
      <Header.Default isBack title="myFamily.scanInviteQr" />
      <View style={styles.camera}>
        {isCameraOn && (
          <>
            <CodeCamera onCode={getScanQrCode} style={StyleSheet.absoluteFill} />
            <Viewfinder />
          </>
        )}
        {!isAllowed && (
          <View style={styles.blocked}>
            <Typography.Default
              title="myFamily.noPermissionCamera"
              size={SIZE.S24}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
              textAlign="center"
            />
            {canScan ? (
              <>
                <Typography.Default
                  title="myFamily.plsAllowPermission"
                  size={SIZE.S20}
                  color={GRAY.DIM_GRAY}
                  textAlign="center"
                />
                <Buttons.OutlineButton title="myFamily.allowPermission" width={200} onPress={openSettings} />
              </>
            ) : (
              <Buttons.OutlineButton title="myFamily.inputCode8digit" ph={20} onPress={goBack} />
            )}
          </View>
        )}
      </View>
      {canScan && (
        <Press onPress={handleUploadQrCode} style={[styles.upload, { paddingBottom: Math.max(bottom, 20) }]}>
          <Icons.UploadImgDevices width={UPLOAD} height={UPLOAD} />
          <Typography.Default title="myFamily.uploadDeices" size={SIZE.S20} color={GRAY.DARK_SHADE} />
        </Press>
      )}
    </View>
  );
};

export default ScanQrCode;
