import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { LoadFailed } from '@/components/LoadFailed';
import { useText } from '@/lang';
import { type PageMessage, WebPage, type WebPageProps } from '@/platform/webPage';
import { originOf } from '@/platform/webPage/address';
import { useAppNavigation } from '@/utils/navigation';
import { asksToGoBack } from './asksToGoBack';

/** The pages take the app for a browser on a computer. */
const USER_AGENT =
  'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/78.0.3904.97 Safari/537.36';
/** A page listens only once its own code has started. */
const PAGE_STARTS_MS = 2000;

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flex: 1, paddingHorizontal: 20 },
  middle: { flex: 1, justifyContent: 'center' },
});

interface TelePageProps {
  address: string;
  recording: WebPageProps['recording'];
  onRetry?: () => void;
  /** Keeps the arrow clear of the status bar where the page itself lies beneath it. */
  failureTop?: number;
}

/** A page of the teleconsultation platform, which is told who shows it and may close itself. */
export const TelePage = ({ address, recording, onRetry, failureTop = 0 }: TelePageProps) => {
  const { language } = useText();
  const navigation = useAppNavigation();
  const [hasFailed, setFailed] = useState(false);
  const greeting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(greeting.current), []);

  const greet = (post: (text: string) => void) => {
    clearTimeout(greeting.current);
    const text = JSON.stringify({ is_current_using_form_webview: true, i18n: language });
    greeting.current = setTimeout(() => post(text), PAGE_STARTS_MS);
  };
  const hear = ({ text }: PageMessage) => {
    if (asksToGoBack(text)) navigation.goBack();
  };
  const retry = () => {
    setFailed(false);
    onRetry?.();
  };

  if (hasFailed || !originOf(address)) {
    return (
      <View style={[styles.failure, { paddingTop: failureTop + 8 }]}>
        <LeaveScreen width={15} height={15} reach={20} />
        <View style={styles.middle}>
          <LoadFailed onRetry={retry} />
        </View>
      </View>
    );
  }
  return (
    <WebPage
      address={address}
      userAgent={USER_AGENT}
      recording={recording}
      isWebOnly
      opensOutside={(link) => link.endsWith('.pdf')}
      onLoad={greet}
      onMessage={hear}
      onFailure={() => setFailed(true)}
      style={styles.page}
    />
  );
};
