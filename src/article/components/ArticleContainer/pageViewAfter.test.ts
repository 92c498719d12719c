import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { ArticleContext } from "../../model/ArticleContext";
import { type PageMoment, pageViewAfter } from "./pageViewAfter";

const { RUNNING, SUCCESS } = ActionStatusEnum;
const { STAND_ALONE, SWIPER_INITIAL, SWIPER_LOADED } = ArticleContext;
const ready: PageMoment = {
  access: SUCCESS,
  fetch: SUCCESS,
  text: "Tekst",
  isSwiperFocused: true,
};
const aside = { ...ready, isSwiperFocused: false };

test.each<[string, PageMoment, PageMoment, ArticleContext, string]>([
  ["nothing changes", ready, ready, SWIPER_INITIAL, ""],
  ["access arrives last", { ...ready, access: RUNNING }, ready, SWIPER_INITIAL, "- UPDATE"],
  ["the text arrives last", { ...ready, text: "" }, ready, STAND_ALONE, "- UPDATE"],
  ["a hidden page finishes loading", { ...aside, fetch: RUNNING }, aside, SWIPER_LOADED, ""],
  ["a loaded page becomes visible", aside, ready, SWIPER_LOADED, "swipe UPDATE_SWIPER"],
  [
    "a page becomes visible before its access is known",
    { ...aside, access: RUNNING },
    { ...ready, access: RUNNING },
    SWIPER_LOADED,
    "",
  ],
  [
    "a visible page finishes loading",
    { ...ready, access: RUNNING },
    ready,
    SWIPER_LOADED,
    "swipe UPDATE",
  ],
  ["an article without text", { ...ready, fetch: RUNNING }, { ...ready, text: "" }, 0, ""],
])("%s", (_name, before, now, context, expected) => {
  const view = pageViewAfter(before, now, context);
  const written = view
    ? `${view.transitionType ?? "-"} ${view.trackingLocation.replace("TRACK_ARTICLE_", "")}`
    : "";
  expect(written).toBe(expected);
});
