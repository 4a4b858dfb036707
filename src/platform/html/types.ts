export interface HtmlProps {
  html: string;
  /** The widest that a picture or an embedded frame may get. The app's own width when absent. */
  contentWidth?: number;
}
