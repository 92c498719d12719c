import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowActions } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { takeTabPress } from "@/navigation/tabPresses";
import { BookmarksContainer } from "./BookmarksContainer";

/** The articles that the reader saved for later. */
export function BookmarksScreen() {
  const dispatch = useDispatch();
  const { key } = useRoute();
  useFocusEffect(
    useCallback(() => {
      const transitionType = takeTabPress(key) ? SnowplowActions.CLICK : undefined;
      dispatch(actionTrackPageView(SnowplowPage.PROFILE_ARCHIVE, { transitionType }));
    }, [dispatch, key]),
  );
  return <BookmarksContainer />;
}
