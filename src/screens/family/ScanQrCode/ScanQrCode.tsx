import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { CodeCamera } from '@/platform/codeScanner';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';
import { useScanQrCode } from './useScanQrCode';
import { Viewfinder } from './Viewfinder';

const { FAMILY, GRAY, SIZE } = STYLES;
const UPLOAD = STYLES.DIMENSIONS_WIDTH * 0.15;

const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden' },
  blocked: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: EDGE },
  upload: { alignItems: 'center', gap: 4 },
});

/** Reads an invitation from a code in front of the camera, or from a picture. */
const ScanQrCode = () => {
  const { goBack } = useAppNavigation();
  const { canScan, isAllowed, isCameraOn, getScanQrCode, handleUploadQrCode, openSettings } = useScanQrCode();
  return (
    <Page
      isList
      title="myFamily.scanInviteQr"
      footer={
        canScan && (
          <Press onPress={handleUploadQrCode} style={styles.upload}>
            <Icons.UploadImgDevices width={UPLOAD} height={UPLOAD} />
            <Typography.Default title="myFamily.uploadDeices" size={SIZE.S20} color={GRAY.DARK_SHADE} />
          </Press>
        )
      }
    >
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
    </Page>
  );
};

export default ScanQrCode;
