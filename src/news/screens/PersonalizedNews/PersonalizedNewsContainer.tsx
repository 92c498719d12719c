import { StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import {
  SnowplowActions,
  SnowplowCategories,
  SnowplowLabels,
  SnowplowLocations,
  SnowplowRecommendationListname,
} from "@/analytics/model/vocabulary";
import {
  actionTrackEmptyState,
  actionTrackRecommendedArticles,
} from "@/analytics/state/trackingActions";
import { BasedOnEnum } from "@/content/model/article/Article";
import { useQueryLoad } from "@/core/load/useLoad";
import { extractIdFromUrn } from "@/core/mapping/urn";
import type { PersonalizedNewsFilters } from "@/core/model/user";
import { actionSetUserSettings, selectUserSettings } from "@/core/state/user";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { PersonalListSkeleton } from "../../components/PersonalList/PersonalListSkeleton";
import { usePersonalizedNews } from "../../queries/personalizedNews";
import { PersonalizedNews } from "./PersonalizedNews";

type PersonalizedNewsContainerProps = {
  onArticlePress: ArticlePress;
  navigateToKeywords: () => void;
  navigateToWatchlist: () => void;
};

export function PersonalizedNewsContainer({
  onArticlePress,
  navigateToKeywords,
  navigateToWatchlist,
}: PersonalizedNewsContainerProps) {
  const dispatch = useDispatch();
  const settings = useSelector(selectUserSettings);
  const { personalizedNewsFilters: filters } = settings;
  const query = usePersonalizedNews();
  const { data: feed, isFetching, refetch } = query;
  const load = useQueryLoad(query);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  const setFilters = (personalizedNewsFilters: PersonalizedNewsFilters) =>
    dispatch(actionSetUserSettings({ ...settings, personalizedNewsFilters }));

  const track = (action: string, urn: string) => {
    const item = feed?.find((each) => each.urn === urn);
    if (!item?.basedUpon?.includes(BasedOnEnum.recommended)) return;
    dispatch(
      actionTrackRecommendedArticles(
        action,
        [String(extractIdFromUrn(urn))],
        item.recommendationType,
        item.requestId,
        SnowplowRecommendationListname.EDITORS_PICK,
        item.recommendationUserGroup,
        SnowplowLocations.MY_PROFILE,
      ),
    );
  };

  return (
    <View style={styles.page}>
      <PersonalizedNews
        feed={feed}
        start={<LoadStatus load={load} skeleton={<PersonalListSkeleton />} />}
        filters={filters}
        setFilters={setFilters}
        isLoading={isFetching}
        isRefreshing={isRefetchingByUser}
        onRefresh={refetchByUser}
        onArticlePress={(urn, options) => {
          track(SnowplowActions.CLICK, urn);
          onArticlePress(urn, options);
        }}
        onArticleSeen={(urn) => track(SnowplowActions.IN_VIEW, urn)}
        onEmpty={() =>
          dispatch(actionTrackEmptyState(SnowplowCategories.MY_PROFILE, SnowplowLabels.NEWS))
        }
        navigateToKeywords={navigateToKeywords}
        navigateToWatchlist={navigateToWatchlist}
      />
      {feed && <LoadStatus load={load} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
