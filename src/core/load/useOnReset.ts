import { useEffect, useEffectEvent, useRef } from "react";
import { useSelector } from "react-redux";
import { selectReader } from "../presentReader";
import type { HashedAction } from "../state/actionStatuses";
import { useActionStatus } from "../useActionStatus";

/** Repeats a request when its result is invalid because the user changed or the store was reset. */
export function useOnReset(action: HashedAction, request: () => void): void {
  const reader = useSelector(selectReader);
  const hasStatus = useActionStatus(action) !== undefined;
  const last = useRef({ reader, hasStatus });
  const askAgain = useEffectEvent(request);
  useEffect(() => {
    const before = last.current;
    last.current = { reader, hasStatus };
    if (before.reader !== reader || (before.hasStatus && !hasStatus)) askAgain();
  }, [reader, hasStatus]);
}
