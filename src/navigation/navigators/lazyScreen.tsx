import { type ComponentType, Fragment, type ReactNode, useEffect, useRef, useState } from "react";
import type { Outcome } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { ErrorBoundary, type FallbackProps } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { reloadPage } from "@/platform/browser/scripts";
import { ScreenError } from "../components/ScreenError/ScreenError";

type PropsOf<Component> = Component extends () => ReactNode
  ? object
  : Component extends (props: infer Props extends object) => ReactNode
    ? Props
    : never;

let loading = 0;

/** Whether the code of any lazy screen is still loading. */
export const isLoadingScreen = () => loading > 0;

/** The placeholder that is rendered while a screen's code is loading. */
function ScreenLoader({ fetchScreen }: { fetchScreen: () => Promise<void> }) {
  const [outcome, setOutcome] = useState<Outcome>("running");
  // Only the reader's own retry may reload the page, because that loses what other screens hold.
  const mayReload = useRef(false);
  const request = () => {
    const isRetry = mayReload.current;
    mayReload.current = false;
    setOutcome("running");
    fetchScreen().catch(async () => {
      if (!isRetry || !(await reloadPage())) setOutcome("unexplained");
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: The effect imports the screen's code only on mount; `useLoad` handles retries if the import fails.
  useEffect(request, []);
  const load = useLoad(outcome, false, request);
  const retry = () => {
    mayReload.current = true;
    load.retry();
  };
  return <LoadStatus load={{ ...load, retry }} />;
}

/**
 * Creates a screen component whose code is imported when it is first shown. Unlike React.lazy, it
 * renders at once if the code is already loaded, and it can retry after a failed import or render.
 * `Frame` wraps the loading indicator and the error message.
 */
export function lazyScreen<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  Frame: ComponentType<{ children: ReactNode }> = Fragment,
) {
  type Props = PropsOf<Module[Name]>;
  let loaded: ComponentType<Props> | undefined;
  const fetchScreen = async () => {
    loading++;
    try {
      loaded ??= (await load())[name] as ComponentType<Props>;
      return loaded;
    } finally {
      loading--;
    }
  };

  const Failed = (props: FallbackProps) => (
    <Frame>
      <ScreenError {...props} />
    </Frame>
  );

  function LazyScreen(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded);
    if (!Loaded)
      return (
        <Frame>
          <ScreenLoader
            fetchScreen={() => fetchScreen().then((screen) => setLoaded(() => screen))}
          />
        </Frame>
      );
    return (
      <ErrorBoundary FallbackComponent={Failed}>
        <Loaded {...props} />
      </ErrorBoundary>
    );
  }
  /** Preloads the screen's code before the screen is first shown. */
  LazyScreen.fetch = fetchScreen;
  return LazyScreen;
}
