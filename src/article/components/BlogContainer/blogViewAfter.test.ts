import { TrackingLocation } from "@/analytics/state/trackingActions";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { ArticleContext } from "../../model/ArticleContext";
import { type BlogMoment, blogViewAfter } from "./blogViewAfter";

const { STAND_ALONE, SWIPER_INITIAL, SWIPER_LOADED } = ArticleContext;
const moment = (isAccessKnown: boolean, isSwiperFocused: boolean): BlogMoment => ({
  access: isAccessKnown ? ActionStatusEnum.SUCCESS : ActionStatusEnum.RUNNING,
  isSwiperFocused,
});
const unasked: BlogMoment = { isSwiperFocused: true };
const swiped = { transitionType: "swipe", trackingLocation: TrackingLocation.TRACK_BLOG_UPDATE };

test.each([
  ["access becomes known alone", moment(false, false), moment(true, false), STAND_ALONE, {}],
  ["on the opened page", moment(false, true), moment(true, true), SWIPER_INITIAL, {}],
  [
    "on a page swiped to",
    moment(false, true),
    moment(true, true),
    SWIPER_LOADED,
    { transitionType: "swipe" },
  ],
  ["on a neighbour", moment(false, false), moment(true, false), SWIPER_LOADED, undefined],
  ["a swipe to a ready page", moment(true, false), moment(true, true), SWIPER_LOADED, swiped],
  ["a swipe before", moment(false, false), moment(false, true), SWIPER_LOADED, undefined],
  ["access known without a check", unasked, moment(true, true), SWIPER_INITIAL, undefined],
  ["a swipe away", moment(true, true), moment(true, false), SWIPER_INITIAL, undefined],
])("%s", (_case, before, now, context, view) => {
  expect(blogViewAfter(before, now, context)).toEqual(view);
});
