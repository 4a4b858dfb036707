/*
 * Shows the page in a sandboxed iframe and carries texts between it and the app. After each load
 * the frame is entered, if its origin allows, to run the script and read the address; then
 * `onLoad` gets a way to post. Answers come back through one message listener on the app's window.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { originOf } from './address';
import type { WebPageProps } from './types';

export type { PageMessage, WebPageProps } from './types';

const styles = StyleSheet.create({ waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

/** Everything but replacing the app by the page. */
const MAY = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals';

/** Runs the script in the page and tells its address; nothing of either when the page belongs to another origin. */
const enter = ({ contentWindow: page }: HTMLIFrameElement, script?: string): string | undefined => {
  // Touching the document of a page from another origin throws, and the catch turns that into
  // undefined.
  try {
    const { document, location } = page!;
    if (script) {
      const code = document.createElement('script');
      // The browser delivers the message only if the parent window has the app's own origin.
      const target = JSON.stringify(window.location.origin);
      code.textContent = `(function (tellApp) {${script}})(function (text) { window.parent.postMessage(text, ${target}); });`;
      document.head.append(code);
    }
    return location.href;
  } catch {
    return undefined;
  }
};

/** Shows a web page of somebody else. */
export const WebPage = ({ address, script, recording, onMessage, onAddress, onLoad, style }: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const listener = useRef(onMessage);
  const [isLoading, setLoading] = useState(true);
  // Without a dependency list this runs after every render, so the window's listener, added once,
  // still calls the latest `onMessage`.
  useEffect(() => {
    listener.current = onMessage;
  });

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      // Any window may post to this one. Only texts from this very frame pass.
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      listener.current?.({ text: data, origin: origin.toLowerCase() });
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const arrive = () => {
    setLoading(false);
    const place = frame.current && enter(frame.current, script);
    // A frame without a web address stays at "about:blank", which is readable but no place to
    // report.
    if (place && place !== 'about:blank') onAddress?.(place);
    onLoad?.((text) => frame.current?.contentWindow?.postMessage(text, '*'));
  };

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={originOf(address)}
        src={originOf(address) && address}
        sandbox={MAY}
        allow={recording && 'camera; microphone; autoplay; fullscreen'}
        onLoad={arrive}
        style={{ flex: 1, border: 0 }}
      />
      {isLoading && <ActivityIndicator color={STYLES.BLUE.CERULEAN} style={styles.waiting} />}
    </View>
  );
};
