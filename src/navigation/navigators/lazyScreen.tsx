import { type ComponentType, Fragment, type ReactNode, useEffect, useState } from "react";
import { ErrorBoundary, type FallbackProps } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { ScreenError } from "../components/ScreenError/ScreenError";

type PropsOf<Component> = Component extends () => ReactNode
  ? object
  : Component extends (props: infer Props extends object) => ReactNode
    ? Props
    : never;

let loading = 0;

/** Whether the code of any screen is on its way. */
export const isLoadingScreen = () => loading > 0;

/**
 * The exported component of that name, loaded when it is first shown. Like React's lazy, but a
 * screen that has arrived is drawn at once, and one that has not, for want of a network, comes when
 * that is back. It can be tried again, as can one that fails to draw. The frame stands around it as
 * long as it is missing.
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
    const [hasFailed, setFailed] = useState(false);
    const open = () => {
      setFailed(false);
      fetchScreen().then(
        (screen) => setLoaded(() => screen),
        () => setFailed(true),
      );
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: once; the reader tries again.
    useEffect(() => {
      if (!Loaded) open();
    }, []);
    if (Loaded) {
      return (
        <ErrorBoundary FallbackComponent={Failed}>
          <Loaded {...props} />
        </ErrorBoundary>
      );
    }
    return <Frame>{hasFailed ? <OfflineError onActionPress={open} /> : <Loader />}</Frame>;
  }
  /** Fetches the screen ahead of its first use. */
  LazyScreen.fetch = fetchScreen;
  return LazyScreen;
}
