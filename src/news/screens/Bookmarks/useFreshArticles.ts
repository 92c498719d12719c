import { useEffect, useRef, useState } from "react";
import { Dimensions, type View } from "react-native";
import { useDispatch } from "react-redux";
import { actionArticleFetch } from "@/content/state/articleRequests";

/** Milliseconds without scrolling after which the list counts as at rest. */
const REST = 150;

/**
 * Asks the server for the articles around which the reader stops, each once, and again whenever
 * `isOn` has been false. Requests during a scroll would slow it down. `row` gives the `ref` of an
 * article's row; `look` is to be called when rows have moved or been added.
 */
export function useFreshArticles(isOn: boolean) {
  const dispatch = useDispatch();
  const [rows] = useState(() => new Map<string, View>());
  const [asked] = useState(() => new Set<string>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const ask = () => {
    const { height: screen } = Dimensions.get("window");
    for (const [urn, view] of rows) {
      if (asked.has(urn)) continue;
      const { top, bottom, height } = view.getBoundingClientRect();
      // Without a height it is hidden. One screen around the reader's is made ready, too.
      if (!height || bottom < -screen || top > 2 * screen) continue;
      asked.add(urn);
      dispatch(actionArticleFetch(urn));
    }
  };
  const look = () => {
    clearTimeout(timer.current);
    if (isOn) timer.current = setTimeout(ask, REST);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the switch begins anew.
  useEffect(() => {
    if (!isOn) asked.clear();
    look();
    return () => clearTimeout(timer.current);
  }, [isOn]);

  const row = (urn: string) => (view: View | null) => {
    if (view) rows.set(urn, view);
    return () => {
      rows.delete(urn);
    };
  };
  return { row, look };
}
