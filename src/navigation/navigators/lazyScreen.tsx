import { type ComponentType, Fragment, type ReactNode, useEffect, useState } from "react";
import type { Outcome } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { ErrorBoundary, type FallbackProps } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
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
  const [outcome, setOutcome] = useState<Outcome>("new");
  const request = () => {
    setOutcome("running");
    fetchScreen().catch(() => setOutcome("failed"));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: The effect imports the screen's code only on mount; `useLoad` handles retries if the import fails.
  useEffect(request, []);
  return <LoadStatus load={useLoad(outcome, false, request)} />;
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
