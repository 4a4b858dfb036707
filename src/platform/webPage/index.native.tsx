import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { STYLES } from '@/constants/styles';
import { originOf } from './address';
import type { WebPageProps } from './types';

export type { PageMessage, WebPageProps } from './types';

/** The system opens what has another scheme: a wallet's page may hand over to the wallet's own app. */
const OPENED_HERE = ['http://*', 'https://*', 'about:*'];

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

/** Shows a web page of somebody else. */
export const WebPage = ({ address, script, userAgent, onMessage, onAddress, onFailure, style }: WebPageProps) => {
  const [isLoading, setLoading] = useState(true);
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
        onMessage={({ nativeEvent }) =>
          onMessage?.({ text: nativeEvent.data, origin: originOf(nativeEvent.url) ?? '' })
        }
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={onFailure}
      />
      {isLoading && <ActivityIndicator color={STYLES.BLUE.CERULEAN} style={styles.waiting} />}
    </View>
  );
};
