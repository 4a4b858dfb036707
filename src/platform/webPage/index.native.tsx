import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView, type WebViewMessageEvent, type WebViewProps } from 'react-native-webview';
import { STYLES } from '@/constants/styles';
import { links } from '../links';
import { originOf } from './address';
import type { WebPageProps } from './types';

export type { PageMessage, WebPageProps } from './types';

/** The system opens what has another scheme: a wallet's page may hand over to the wallet's own app. */
const OPENED_HERE = ['http://*', 'https://*', 'about:*'];

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

const confinedTo =
  (address: string): NonNullable<WebViewProps['onShouldStartLoadWithRequest']> =>
  ({ url, isTopFrame }) => {
    if (url.startsWith('about:') || originOf(url) === originOf(address)) return true;
    // Only an iPhone tells of frames inside the page.
    if (isTopFrame !== false) void links.open(url);
    return false;
  };

/** Shows a web page of somebody else. */
export const WebPage = (props: WebPageProps) => {
  const { address, script, userAgent, isConfined, onMessage, onAddress, onFailure, style } = props;
  const [isLoading, setLoading] = useState(true);
  const hear = ({ nativeEvent }: WebViewMessageEvent) =>
    onMessage?.({ text: nativeEvent.data, origin: originOf(nativeEvent.url) ?? '' });
  return (
    <View style={style}>
      <WebView
        source={{ uri: address }}
        originWhitelist={OPENED_HERE}
        setSupportMultipleWindows={false}
        userAgent={userAgent}
        injectedJavaScript={
          script &&
          `(function (tellApp) {${script}})(function (text) { window.ReactNativeWebView.postMessage(text); }); true;`
        }
        onShouldStartLoadWithRequest={isConfined ? confinedTo(address) : undefined}
        // The system runs no script without it, and a page that nobody listens to needs no way to the app.
        onMessage={onMessage || script ? hear : undefined}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={onFailure}
      />
      {isLoading && <ActivityIndicator color={STYLES.BLUE.CERULEAN} style={styles.waiting} />}
    </View>
  );
};
