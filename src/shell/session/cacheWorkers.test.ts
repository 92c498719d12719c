import { subscriptionFetch } from "@/core/state/subscription";
import { actionFetchWatchlistItems } from "@/markets/state/watchlist";
import "fake-indexeddb/auto";
import { runSaga } from "redux-saga";
import { queryClient } from "@/core/http/queryClient";
import { actionResetApp } from "@/core/state/cache";
import { actionFetchAnonymousCampaigns } from "@/core/state/campaign";
import { showToast } from "@/design/toast";
import { NavigationService } from "@/navigation/navigationService";
import { files } from "@/platform/storage/files";
import { readText } from "@/platform/storage/files/readText";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { tokenStore } from "@/platform/storage/tokenStore";
import { CORVANE_ONBOARDING } from "../start/introduction";
import { resetAppWorker } from "./cacheWorkers";

jest.mock("@/design/toast", () => ({ showToast: jest.fn() }));

test.each([
  ["asked for by the reader", true, [["Cachegeheugen werd gewist"]]],
  ["of a logout", undefined, []],
])(
  "a reset %s clears the downloads and lists, and keeps the rest",
  async (_case, forced, toasts) => {
    jest.mocked(showToast).mockClear();
    const reset = jest.spyOn(NavigationService, "reset").mockImplementation();
    reset.mockClear();
    const download = `${files.documentsPath}/downloads/a.txt`;
    await files.appendText(download, "text");
    queryClient.setQueryData(["portfolioItems"], ["of the last reader"]);
    const ofNewerRelease = {
      version: 99,
      parts: { user: { a: 1 }, recentlyRead: { b: 1 }, new: {} },
    };
    await keyValueStore.set("root", JSON.stringify(ofNewerRelease));
    const listened = JSON.stringify({ parts: { recentlyListened: ["a"] } });
    await keyValueStore.set("podcast", listened);
    await keyValueStore.set(CORVANE_ONBOARDING, "true");
    await tokenStore.set("credentials", "{}");

    const sent: unknown[] = [];
    const dispatch = (action: unknown) => sent.push(action);
    const getState = () => ({ token: {} });
    await runSaga({ dispatch, getState }, resetAppWorker, actionResetApp(forced)).toPromise();

    const refetched = forced
      ? [subscriptionFetch(), actionFetchWatchlistItems(), actionFetchAnonymousCampaigns()]
      : [];
    expect(sent).toEqual([{ type: "ACTION_REALM_CLEAR" }, ...refetched]);
    expect(await readText(download)).toBeUndefined();
    expect(queryClient.getQueryData(["portfolioItems"])).toBeUndefined();
    // The worker doesn't wait for the storage.
    while ((await keyValueStore.get("podcast")) === listened);
    const keys = ["root", "podcast", CORVANE_ONBOARDING];
    const texts = await Promise.all(keys.map(keyValueStore.get));
    expect(texts.map((text = "") => JSON.parse(text))).toEqual([
      {
        version: 99,
        parts: { user: { a: 1 }, cache: {}, realm: {}, recentlyRead: {}, feedback: {} },
      },
      { parts: { recentlyListened: {} } },
      true,
    ]);
    expect(await tokenStore.get("credentials")).toBe("{}");
    expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
    expect(reset).toHaveBeenCalledTimes(toasts.length);
  },
);
