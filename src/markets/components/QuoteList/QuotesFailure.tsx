import { type ActionStatus, isActionStatusOffline } from "@/core/state/actionStatuses";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";

type QuotesFailureProps = { status?: ActionStatus; onRetry: () => void };

/** In place of quotes of which none has ever come. */
export function QuotesFailure({ status, onRetry }: QuotesFailureProps) {
  const Failure = isActionStatusOffline(status) ? OfflineError : GeneralError;
  return <Failure onActionPress={onRetry} />;
}
