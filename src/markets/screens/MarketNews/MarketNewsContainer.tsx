import { StyleSheet, View } from "react-native";
import { useOnline } from "@/core/useOnline";
import { DefaultError } from "@/design/components/errors/DefaultError";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import { NewsTimeline } from "@/teasers/components/NewsTimeline/NewsTimeline";
import { useMarketNews } from "../../queries/useMarketNews";

type MarketNewsContainerProps = {
  /** Also gets the list, to swipe through. */
  onArticlePress: (urn: string, articleUrns: string[]) => void;
};

export function MarketNewsContainer({ onArticlePress }: MarketNewsContainerProps) {
  const { data: news, isError, refetch } = useMarketNews();
  const isOnline = useOnline();
  useRefreshOnFocus(refetch);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  if (!news && isError) return <GeneralError onActionPress={refetch} />;
  if (!news && !isOnline) return <OfflineError onActionPress={refetch} />;
  if (!news) return <Loader />;
  if (!news.length) {
    return (
      <DefaultError
        icon={Icons.Globe}
        description={i18n.t("general.noArticles")}
        action={i18n.t("errors.general.action")}
        onActionPress={refetch}
      />
    );
  }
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
      {!isOnline && <OfflineMessageBox onRefresh={refetchByUser} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
