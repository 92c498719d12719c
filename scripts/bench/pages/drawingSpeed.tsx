import { Profiler, type ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { StyleSheet, Text } from "react-native";
import { Provider } from "react-redux";
import { createRealmArticleList } from "../../../src/content/database/createRealmItems";
import { makeArticle } from "../../../src/core/database/databaseSuite";
import { actionAddRealmItemList, RealmType } from "../../../src/core/state/realm";
import { actionAddRecentlyReadArticle } from "../../../src/core/state/recentlyRead";
import { StyledText } from "../../../src/design/components/StyledText/StyledText";
import { FontClass } from "../../../src/design/theme/FontClass";
import { createStore } from "../../../src/shell/createStore";
import { ArticleCellContainer } from "../../../src/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "../../../src/teasers/model/ArticleCellTypes";

declare global {
  interface Window {
    drawingSpeed: typeof drawingSpeed;
  }
}

const TEXTS = Array.from({ length: 500 }, (_, index) => `Text ${index}`);
const CELLS = Array.from({ length: 300 }, (_, index) => index);

const styles = StyleSheet.create({ plain: { fontFamily: "serif", fontSize: 17, lineHeight: 25 } });

const newFrame = () => document.body.appendChild(document.createElement("div"));

/** Returns the milliseconds that rendering takes, excluding the unmount. */
function timeDrawing(content: ReactNode): number {
  const root = createRoot(newFrame());
  const start = performance.now();
  flushSync(() => root.render(content));
  const time = performance.now() - start;
  flushSync(() => root.unmount());
  return time;
}

const drawingSpeed = {
  /** Returns, for each round, the render time of StyledText divided by that of plain Text. */
  compareTexts(rounds: number): number[] {
    return Array.from({ length: rounds }, () => {
      const plain = TEXTS.map((text) => (
        <Text key={text} style={styles.plain} selectable>
          {text}
        </Text>
      ));
      const styled = TEXTS.map((text) => (
        <StyledText key={text} fontClass={FontClass.ContentH5}>
          {text}
        </StyledText>
      ));
      const time = timeDrawing(plain);
      return timeDrawing(styled) / time;
    });
  },

  /**
   * Dispatches Redux actions that change no state while a long list is mounted. Returns each
   * action's time in milliseconds and the number of re-renders (in React's development build only).
   */
  async dispatchIdly(rounds: number) {
    const { store, persistor } = createStore();
    await persistor.restored;
    const articles = CELLS.map((number) => makeArticle(number, { preview: "What it is about" }));
    const items = await createRealmArticleList(articles as never, Date.now() + 1_000_000);
    store.dispatch(actionAddRealmItemList(items, RealmType.ARTICLE));

    let redraws = 0;
    const frame = newFrame();
    const root = createRoot(frame);
    flushSync(() =>
      root.render(
        <Provider store={store}>
          <Profiler id="cells" onRender={() => redraws++}>
            {CELLS.map((number) => (
              <ArticleCellContainer
                key={number}
                urn={`urn:article:${number}`}
                cellType={ArticleCellTypes.Small}
              />
            ))}
          </Profiler>
        </Provider>,
      ),
    );
    while (!frame.textContent.includes("Article 299")) await nextTask();

    const countRedraws = async (action: { type: string }) => {
      redraws = 0;
      store.dispatch(action);
      await nextTask();
      return redraws;
    };
    const whenRead = await countRedraws(actionAddRecentlyReadArticle("urn:article:1"));
    const whenIdle = await countRedraws({ type: "NOTHING_CHANGES" });

    const times = Array.from({ length: rounds }, () => {
      const start = performance.now();
      for (let count = 0; count < 100; count++) store.dispatch({ type: "NOTHING_CHANGES" });
      return (performance.now() - start) / 100;
    });
    return { times, whenRead, whenIdle };
  },
};

const nextTask = () => new Promise((resolve) => setTimeout(resolve, 50));

window.drawingSpeed = drawingSpeed;
