import type { DefaultErrorProps } from "./DefaultError";
import { GeneralError } from "./GeneralError";
import { OfflineError } from "./OfflineError";

export type LoadErrorProps = DefaultErrorProps & {
  /** There was no answer at all. */
  isOffline: boolean;
  onActionPress: () => void;
};

/** After a failed load of either kind. */
export const LoadError = ({ isOffline, ...error }: LoadErrorProps) =>
  isOffline ? <OfflineError {...error} /> : <GeneralError {...error} />;
