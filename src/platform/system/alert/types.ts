export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = {
  title: string;
  message?: string;
  /** An alert without buttons gets a single "OK" button. */
  buttons?: AlertButton[];
  colorScheme?: "light" | "dark";
};
