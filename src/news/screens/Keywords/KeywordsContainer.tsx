import { useIsFocused } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { useActionLoad } from "@/core/load/useLoad";
import { useReturn } from "@/core/load/useReturn";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { keywordCreate, keywordDelete, keywordsFetch, selectKeywords } from "../../state/keywords";
import { KeywordsComponent } from "./KeywordsComponent";

export function KeywordsContainer() {
  const dispatch = useDispatch();
  const keywords = useSelector(selectKeywords);
  const load = useActionLoad(keywordsFetch(), keywords.length > 0);
  useReturn(keywordsFetch(), useIsFocused());
  useFinishAnimations(() => {
    dispatch(keywordsFetch());
    dispatch(actionTrackPageView(SnowplowPage.PROFILE_KEYWORDS, { isNonEditorialContent: true }));
  });

  // The form for adding a keyword is rendered even if the reader follows no keywords yet.
  if (load.state !== "ready" && load.state !== "empty") return <LoadStatus load={load} />;
  return (
    <KeywordsComponent
      keywords={keywords}
      onAdd={(word) => dispatch(keywordCreate(word))}
      onRemove={(word) => dispatch(keywordDelete(word))}
    />
  );
}
