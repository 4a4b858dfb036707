import type { ComponentPropsWithRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

/** What all views of web pages have in common. */
export const PageView = (props: ComponentPropsWithRef<typeof WebView>) => (
  <WebView
    // Else the view would first look for an app, and find only those that were named in the build.
    originWhitelist={['*']}
    setSupportMultipleWindows={false}
    // An iPhone's pages forget the person as they close. On Android this would empty the other open pages too: there
    // the sign-out does it (pageMemory).
    incognito={Platform.OS === 'ios'}
    {...props}
  />
);
