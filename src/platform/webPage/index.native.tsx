import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebView, WebViewMessageEvent, WebViewProps } from 'react-native-webview';
import { STYLES } from '@/constants/styles';
import { links } from '../links';
import { appAddress, isMadeByPage, originOf, pageWithoutApp } from './address';
import { PageView } from './PageView';
import type { WebPageProps } from './types';

export type { PageMessage, WebPageProps } from './types';

type Judge = NonNullable<WebViewProps['onShouldStartLoadWithRequest']>;

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

const withRecording = (recording: NonNullable<WebPageProps['recording']>): WebViewProps => ({
  allowsInlineMediaPlayback: true,
  mediaPlaybackRequiresUserAction: false,
  allowsFullscreenVideo: true,
  mediaCapturePermissionGrantType: recording === 'trusted' ? 'grantIfSameHostElsePrompt' : 'prompt',
  bounces: false,
  showsHorizontalScrollIndicator: false,
});

/** Shows a web page of somebody else. */
export const WebPage = (props: WebPageProps) => {
  const { address, script, userAgent, isConfined, isWebOnly, opensOutside, recording, style } = props;
  const { onMessage, onAddress, onLoad, onFailure } = props;
  const view = useRef<WebView>(null);
  const [isLoading, setLoading] = useState(true);
  /** Where the first page has loaded. The way there may have led through other sites. */
  const home = useRef<string>(undefined);

  const judge: Judge = ({ url, isTopFrame }) => {
    if (opensOutside?.(url)) {
      void links.open(url);
      return false;
    }
    // Only an iPhone tells of frames inside the page.
    const isFrame = isTopFrame === false;
    const staysHere = isConfined || (recording && home.current && !isFrame);
    if (!staysHere || [originOf(address), home.current].includes(originOf(url))) return true;
    if (!isFrame) void links.open(url);
    return false;
  };

  /**
   * The system opens what has another scheme: a wallet's page may hand over to the wallet's own app. The view itself
   * would first ask whether there is such an app, and a phone answers that only for apps that were named in the build.
   */
  const openApp = async (link: string): Promise<void> => {
    const page = pageWithoutApp(link);
    if ((await links.open(appAddress(link))) === 'done' || !page) return;
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)}; true;`);
  };
  const hear = ({ nativeEvent }: WebViewMessageEvent) =>
    onMessage?.({ text: nativeEvent.data, origin: originOf(nativeEvent.url) ?? '' });
  return (
    <View style={style}>
      <PageView
        ref={view}
        {...(recording && withRecording(recording))}
        source={{ uri: address }}
        userAgent={userAgent}
        injectedJavaScript={
          script &&
          `(function (tellApp) {${script}})(function (text) { window.ReactNativeWebView.postMessage(text); }); true;`
        }
        onShouldStartLoadWithRequest={(request) => {
          if (isMadeByPage(request.url)) return true;
          if (originOf(request.url)) return judge(request);
          if (!isWebOnly) void openApp(request.url);
          return false;
        }}
        // The system runs no script without it, and a page that nobody listens to needs no way to the app.
        onMessage={onMessage || script ? hear : undefined}
        onNavigationStateChange={({ url }) => onAddress?.(url)}
        onLoadStart={() => setLoading(true)}
        onLoad={({ nativeEvent }) => {
          home.current ??= originOf(nativeEvent.url);
          onLoad?.((text) => view.current?.postMessage(text));
        }}
        onLoadEnd={() => setLoading(false)}
        onError={onFailure}
        // A later page may refuse a wrong code in this way, and says so itself.
        onHttpError={({ nativeEvent }) => {
          if (!home.current || nativeEvent.statusCode >= 500) onFailure?.();
        }}
        // A phone short of memory ends the page while the person is in another app, and leaves a white view.
        onContentProcessDidTerminate={() => view.current?.reload()}
        onRenderProcessGone={onFailure}
      />
      {isLoading && <ActivityIndicator color={STYLES.BLUE.CERULEAN} style={styles.waiting} />}
    </View>
  );
};
