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
  colorScheme?: "light" | "dark";
};
