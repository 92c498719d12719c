export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = {
  title: string;
  message?: string;
  /** One "OK" unless given. */
  buttons?: AlertButton[];
  /** Whether the reader may leave the alert without choosing; then the cancel button acts. */
  cancelable?: boolean;
  colorScheme?: "light" | "dark";
};
