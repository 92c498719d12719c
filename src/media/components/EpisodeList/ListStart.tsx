import { isUnanswered } from "@/core/request/sendRequest";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { useTheme } from "@/design/theme/useTheme";

type ListStartProps = {
  /** Why the load failed. */
  error: unknown;
  /** The load waits for a network. */
  isPaused: boolean;
  /** The answer came without what was asked for. */
  isMissing?: boolean;
  onRetry: () => unknown;
};

/** Stands for podcasts of which nothing has come yet. */
export function ListStart({ error, isPaused, isMissing, onRetry }: ListStartProps) {
  const { grayToBlackBackground } = useTheme().mainTheme.colors;
  if (isPaused || isUnanswered(error)) return <OfflineError onActionPress={onRetry} />;
  if (error || isMissing) return <GeneralError onActionPress={onRetry} />;
  return <Loader backgroundColor={grayToBlackBackground} />;
}
