import { type ActionStatus, isActionStatusOffline } from "@/core/state/actionStatuses";
import { LoadError } from "@/design/components/errors/LoadError";

type QuotesFailureProps = { status?: ActionStatus; onRetry: () => void };

/** In place of quotes of which none has ever come. */
export const QuotesFailure = ({ status, onRetry }: QuotesFailureProps) => (
  <LoadError isOffline={isActionStatusOffline(status)} onActionPress={onRetry} />
);
