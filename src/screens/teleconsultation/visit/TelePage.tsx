import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useText } from '@/lang';
import { type PageMessage, WebPage, type WebPageProps } from '@/platform/webPage';
import { originOf } from '@/platform/webPage/address';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';
import { asksToGoBack } from './asksToGoBack';

/** The pages take the app for a browser on a computer. */
const USER_AGENT =
  'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/78.0.3904.97 Safari/537.36';
/** A page listens only once its own code has started. */
const PAGE_STARTS_MS = 2000;

const styles = StyleSheet.create({ page: { flex: 1 } });

interface TelePageProps {
  address: string;
  recording: WebPageProps['recording'];
  onRetry?: () => void;
  /** Around the page, which else lies beneath the status bar, too. */
  room?: ViewStyle;
}

/** A page of the teleconsultation platform, which is told who shows it and may close itself. */
export const TelePage = ({ address, recording, onRetry, room }: TelePageProps) => {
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

  if (hasFailed || !originOf(address)) return <Page of={{ hasFailed: true, reload: retry }} />;
  return (
    <View style={[styles.page, room]}>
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
    </View>
  );
};
