import { StyleSheet, View } from "react-native";
import { useQueryLoad } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { i18n } from "@/design/texts/i18n";
import { NewsTimeline } from "@/teasers/components/NewsTimeline/NewsTimeline";
import { useMarketNews } from "../../queries/useMarketNews";

type MarketNewsContainerProps = {
  /**
   * The callback for a press on a market news article also receives the URNs of all listed
   * articles, for swiping between them.
   */
  onArticlePress: (urn: string, articleUrns: string[]) => void;
};

export function MarketNewsContainer({ onArticlePress }: MarketNewsContainerProps) {
  const query = useMarketNews();
  const { data: news, refetch } = query;
  const load = useQueryLoad(query, Boolean(news?.length));
  useRefreshOnFocus(refetch);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  if (!news?.length) return <LoadStatus load={load} emptyText={i18n.t("general.noArticles")} />;
  return (
    <View style={styles.page}>
      <NewsTimeline
        mostRecentNews={news}
        navigateToArticle={(urn) =>
          onArticlePress(
            urn,
            news.map((item) => item.urn),
          )
        }
        onRefresh={refetchByUser}
        isReloading={isRefetchingByUser}
        isMarketNews
      />
      <LoadStatus load={load} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
