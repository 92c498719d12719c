export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = {
  title: string;
  message?: string;
  /** The default is a single "OK" button. */
  buttons?: AlertButton[];
  colorScheme?: "light" | "dark";
};
