export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  /**
   * Shows the device's own alert over everything. It closes by one of its buttons; with `onDismiss`, on Android and in
   * a browser, by a press beside it too.
   */
  showAlert(title: string, message: string, buttons?: AlertButton[], onDismiss?: () => void): void;
}
