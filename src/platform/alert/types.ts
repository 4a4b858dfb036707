export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  /** Shows the device's own alert over everything. It closes only by one of its buttons. */
  showAlert(title: string, message: string, buttons?: AlertButton[]): void;
}
