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
  /** Told of each address that the view comes to. A browser hides those of other origins. */
  onAddress?: (address: string) => void;
  /** The page did not come. Browsers don't tell. */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
}
