import { ControlledBy } from "../model/user";
import {
  actionConfigurationAdd,
  actionConfigurationRemoveKeyAccount,
  configurationReducer,
  selectFirstCarouselNode,
  selectIsKeyAccount,
} from "./configuration";
import { actionSetFeedbackAnswer, feedbackReducer, UserFeedbackType } from "./feedback";
import { actionAddRecentlyReadArticle, recentlyReadReducer } from "./recentlyRead";
import {
  actionResetTechnicalErrors,
  actionSetTechnicalError,
  actionSetTechnicalErrorsTimestamp,
  TechnicalErrorPage,
  technicalErrorsReducer,
} from "./technicalErrors";
import {
  actionClearSession,
  actionSetArticleStockViewed,
  actionSetReadState,
  actionSetUserSettings,
  selectUserUrn,
  setUserDetails,
  userReducer,
} from "./user";

const START = { type: "@@INIT" };

beforeEach(() => jest.useFakeTimers({ now: new Date("2026-03-01T10:00:00Z") }));
afterEach(() => jest.useRealTimers());

test("a configuration replaces the last one whole, and nothing changes without one", () => {
  const held = configurationReducer(
    undefined,
    actionConfigurationAdd({ apiVersion: 12, aboUrl: "a", keyAccounts: [{ companyName: "K" }] }),
  );
  expect(configurationReducer(held, actionConfigurationAdd(undefined))).toBe(held);
  expect(selectIsKeyAccount({ configuration: held })).toBe(true);

  const without = configurationReducer(held, actionConfigurationRemoveKeyAccount());
  expect(without).toEqual({ apiVersion: 12, aboUrl: "a" });
  expect(selectIsKeyAccount({ configuration: without })).toBe(false);
  expect(selectFirstCarouselNode({ configuration: without })).toBeUndefined();
});

test("a new usage session starts its counters again and is counted", () => {
  let user = userReducer(undefined, actionClearSession());
  user = userReducer(user, actionSetArticleStockViewed());
  expect(user.userSession.articleStocksViewed).toBe(1);
  jest.setSystemTime(new Date("2026-03-01T11:00:00Z"));
  user = userReducer(user, actionClearSession());
  expect(user.userSession.articleStocksViewed).toBe(0);
  expect(user.broughtAppFromBackground).toBe(2);
  expect(new Date(user.userSession.startSession ?? "")).toEqual(new Date("2026-03-01T11:00:00Z"));
});

test("settings are replaced whole, the read marks alone", () => {
  const start = userReducer(undefined, START);
  const unmarked = userReducer(start, actionSetReadState(false)).userSettings;
  expect(unmarked).toEqual({ ...start.userSettings, showArticleReadStatus: false });
  expect(unmarked.controlledBy).toBe(ControlledBy.DEVICE);

  const { controlledBy: _, ...settings } = start.userSettings;
  const replaced = userReducer(start, actionSetUserSettings(settings)).userSettings;
  expect(replaced).not.toHaveProperty("controlledBy");
});

test("a reader who is not logged in has no URN, whatever details are stored", () => {
  const user = userReducer(undefined, setUserDetails({ email: "a@b.be", urn: "urn:user:1" }));
  const clientToken = { type: "client", accessToken: "c", expires: 1 } as const;
  const token = { type: "user", accessToken: "u", refreshToken: "r", expires: 1 } as const;
  expect(selectUserUrn({ user, token: { clientToken } })).toBeUndefined();
  expect(selectUserUrn({ user, token: { clientToken, token } })).toBe("urn:user:1");
});

test("a notice is closed alone and all open again after a reset", () => {
  let notices = technicalErrorsReducer(
    undefined,
    actionSetTechnicalError(TechnicalErrorPage.SEARCH, false),
  );
  notices = technicalErrorsReducer(notices, actionSetTechnicalErrorsTimestamp());
  expect(notices).toMatchObject({ searchErrorOpen: false, newsErrorOpen: true });
  expect(notices.technicalErrorsTimestamp).toBe(Date.now());
  expect(technicalErrorsReducer(notices, actionResetTechnicalErrors())).toEqual(
    technicalErrorsReducer(undefined, START),
  );
});

test("reading again and answering again keep only the later time", () => {
  const read = recentlyReadReducer({ a: 1, b: 2 }, actionAddRecentlyReadArticle("a"));
  expect(read).toEqual({ a: Date.now(), b: 2 });

  let feedback = feedbackReducer(undefined, actionSetFeedbackAnswer(UserFeedbackType.NO));
  const no = new Date().toISOString();
  feedback = feedbackReducer(feedback, actionSetFeedbackAnswer(UserFeedbackType.LATER));
  jest.setSystemTime(new Date("2026-03-02T10:00:00Z"));
  feedback = feedbackReducer(feedback, actionSetFeedbackAnswer(UserFeedbackType.LATER));
  expect(feedback.answer).toEqual({ NO: no, LATER: "2026-03-02T10:00:00.000Z" });
});
