import { type ComponentType, useEffect, useState } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";

/** Milliseconds between two attempts. */
const PAUSE = 3000;

/** A part that the page does without until its code has come; a lost network is waited out. */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  // biome-ignore lint/correctness/noNestedComponentDefinitions: x
  return function LazyPart(props: Props) {
    const [Part, setPart] = useState(() => loaded);
    // biome-ignore lint/correctness/useExhaustiveDependencies: once, until it is there.
    useEffect(() => {
      if (Part) return;
      let timer: ReturnType<typeof setTimeout>;
      const fetchPart = async () => {
        try {
          loaded ??= await load();
          setPart(() => loaded);
        } catch {
          timer = setTimeout(fetchPart, PAUSE);
        }
      };
      fetchPart();
      return () => clearTimeout(timer);
    }, []);
    return (
      Part && (
        <ErrorBoundary>
          <Part {...props} />
        </ErrorBoundary>
      )
    );
  };
}
