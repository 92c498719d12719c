import { useDispatch, useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { LoadError } from "@/design/components/errors/LoadError";
import { Loader } from "@/design/components/Loader/Loader";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { useListRequest } from "../../queries/listRequest";
import { keywordCreate, keywordDelete, keywordsFetch, selectKeywords } from "../../state/keywords";
import { KeywordsComponent } from "./KeywordsComponent";

export function KeywordsContainer() {
  const dispatch = useDispatch();
  const keywords = useSelector(selectKeywords);
  const { isRunning, isSuccess, isError, isOffline, fetch } = useListRequest(keywordsFetch);
  useFinishAnimations(() => {
    fetch();
    dispatch(actionTrackPageView(SnowplowPage.PROFILE_KEYWORDS, { isNonEditorialContent: true }));
  });

  if (isError) return <LoadError isOffline={isOffline} onActionPress={fetch} />;
  if (isRunning || !isSuccess) return <Loader />;
  return (
    <KeywordsComponent
      keywords={keywords}
      onAdd={(word) => dispatch(keywordCreate(word))}
      onRemove={(word) => dispatch(keywordDelete(word))}
    />
  );
}
