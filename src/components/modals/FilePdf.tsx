import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { ZoomButtons } from '@/components/Buttons/ZoomButtons';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Pdf } from '@/platform/pdf';
import { Notice } from './Notice';
import { useDownload, usePassword } from './useFilePdf';
import { ScreenWindow } from './Window';

export interface FilePdfProps {
  isModalPdf: boolean;
  setIsModalPdf: () => void;
  name?: string | null;
  fileUri?: string | null;
}

const ZOOMS = [1, 1.5, 2, 3];
const styles = StyleSheet.create({
  whole: { flex: 1 },
  hidden: { display: 'none' },
  middle: { flex: 1, justifyContent: 'center', padding: 24 },
  form: { padding: 24, gap: 16 },
  download: { minWidth: 64, minHeight: 48, alignItems: 'center', justifyContent: 'center', gap: 2 },
  zoom: { position: 'absolute', right: 16, bottom: 24, gap: 12, flexDirection: 'column-reverse' },
});

const DownloadButton = ({ address, name }: { address: string; name?: string | null }) => {
  const { share, download } = useDownload(address, name);
  return (
    <Press onPress={download} disabled={share !== undefined} style={styles.download}>
      <Icons.DownloadDocument width={24} height={24} />
      <Typography.Default
        title={share === undefined ? 'common.download' : `${Math.round(share * 100)} %`}
        size={STYLES.SIZE.S16}
        color={STYLES.BLUE.CERULEAN}
      />
    </Press>
  );
};

const PasswordForm = ({ typed, setTyped, submit, isWrong }: ReturnType<typeof usePassword>) => (
  <View style={styles.form}>
    <Inputs.InputText
      label="myhealth.enterFilePassword"
      placeholder="myhealth.enterFilePassword"
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      value={typed}
      onChangeText={setTyped}
      onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
      error={isWrong && 'myhealth.wrongPassword'}
    />
    <Typography.Default title="myhealth.warningPassCodePdf" size={STYLES.SIZE.S18} color={STYLES.GRAY.DARK_SHADE} />
    <Buttons.DefaultButton title="common.button.confirm" onPress={() => submit()} />
  </View>
);

const Document = ({ address, tryAgain }: { address: string; tryAgain: () => void }) => {
  const protection = usePassword();
  const [zoom, setZoom] = useState<number>();
  const at = ZOOMS.indexOf(zoom ?? 1);

  if (protection.isUnreadable) {
    return (
      <View style={styles.middle}>
        <Notice icon={<Icons.Error width={72} height={72} />} title="common.error.exception_fetch">
          <Buttons.DefaultButton title="app.retry" onPress={tryAgain} ph={24} />
        </Notice>
      </View>
    );
  }
  return (
    <>
      {protection.isAsking && <PasswordForm {...protection} />}
      {/* It stays while the password is asked for, so that the file comes only once. */}
      <Pdf
        address={address}
        password={protection.password}
        zoom={zoom}
        onFailure={protection.fail}
        onReady={() => setZoom(ZOOMS[0])}
        style={protection.isAsking ? styles.hidden : styles.whole}
      />
      {!!zoom && (
        <ZoomButtons
          canShrink={at > 0}
          canGrow={at < ZOOMS.length - 1}
          onZoom={(direction) => setZoom(ZOOMS[at + direction])}
          style={styles.zoom}
        />
      )}
    </>
  );
};

const Viewer = ({ name, address, close }: { name?: string | null; address: string; close: () => void }) => {
  const [attempt, setAttempt] = useState(0);
  return (
    <>
      <Header.Default
        isBack
        isBorder
        onPress={close}
        title={name}
        rightBtn={<DownloadButton address={address} name={name} />}
      />
      <Document key={attempt} address={address} tryAgain={() => setAttempt(attempt + 1)} />
    </>
  );
};

/** A document over the whole screen. Each opening starts anew and asks for the password again. */
export const FilePdf = ({ isModalPdf, setIsModalPdf, name, fileUri }: FilePdfProps) => (
  <ScreenWindow isOpen={isModalPdf}>
    {isModalPdf && <Viewer name={name} address={fileUri ?? ''} close={setIsModalPdf} />}
  </ScreenWindow>
);
