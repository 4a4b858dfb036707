import type { StyleProp, ViewStyle } from 'react-native';

export interface PageMessage {
  text: string;
  /** Of the page that sent it: the start of its address, up to the path. */
  origin: string;
}

export interface WebPageProps {
  /** Only http and https open. */
  address: string;
  /**
   * Runs in every page of the view once it has loaded. `tellApp(text)` sends a message. A browser lets the app into
   * pages of its own origin alone; others have to post their messages to their parent window themselves.
   */
  script?: string;
  /** What the page takes the view for. A browser always says what it is. */
  userAgent?: string;
  /** Anybody may have written the page: look at the origin before you believe it. */
  onMessage?: (message: PageMessage) => void;
  /**
   * Keeps the view at the origin of `address`: the system's own browser opens what lies elsewhere. Nobody can hold
   * back a page inside a browser; there the frame alone parts it from the app.
   */
  isConfined?: boolean;
  /** Opens no other app: links that are no web addresses lead nowhere. A browser asks the person itself. */
  isWebOnly?: boolean;
  /** Told of each address that the view comes to. A browser hides those of other origins. */
  onAddress?: (address: string) => void;
  /**
   * Told of each page that has loaded, with a way to send it a text. Whoever's page it is reads that: nothing secret.
   */
  onLoad?: (post: (text: string) => void) => void;
  /** Addresses that the system opens instead. A browser follows the links of a page by itself. */
  opensOutside?: (address: string) => boolean;
  /**
   * The page may play, use camera and microphone and fill the screen. "asked": the person allows each use;
   * "trusted": pages of the same host need no leave. Android asks for none, whoever's page it is: once the first one
   * has loaded, the system's own browser opens what lies on other sites.
   */
  recording?: 'asked' | 'trusted';
  /** The page did not come, or the server answered with an error. Browsers don't tell. */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
}
