export interface AlertButton {
  text: string;
  onPress?: () => void;
}

export type ShowNativeAlert = (title: string, message: string, buttons: AlertButton[]) => void;
