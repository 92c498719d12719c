import { useFocusEffect } from "@react-navigation/native";
import { onlineManager } from "@tanstack/react-query";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import {
  getNodeSnowplowArticleSource,
  getNodeSnowplowTransitionType,
} from "@/analytics/model/feedTracking";
import { AdvertisementFormat, adSizeTypes } from "@/content/model/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { RequestError } from "@/core/request/sendRequest";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { isTablet } from "@/design/device";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { AdBanner } from "@/teasers/components/AdBanner/AdBanner";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { TeaserCell } from "@/teasers/components/TeaserCell/TeaserCell";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { adUnitAds } from "@/teasers/model/adUnits";
import { openTeaser } from "@/teasers/openTeaser";
import { NewsOverviewSkeletonLoader } from "../../components/NewsOverviewSkeletonLoader/NewsOverviewSkeletonLoader";
import { useCustomNewsSection } from "../../queries/customNewsSection";
import { useIsReadable } from "../../queries/listRequest";
import { NewsOpinionItem } from "./NewsOpinionItem";
import { NewsOpinionSkeletonLoader } from "./NewsOpinionSkeletonLoader";

const { doubleBaseMargin, margins, safeTabletWidth, screenWidth } = Metrics;

/** A banner follows it. */
const FOURTH = 3;
/** The big cell of a tablet leaves so much free beside itself: its edges are those of the rows. */
const bigWidth = isTablet() ? safeTabletWidth + margins.xlarge : screenWidth;

type NewsNodefeedProps = { section: string; node?: string };

export function NewsNodefeed({ section, node }: NewsNodefeedProps) {
  const query = useCustomNewsSection(section, node);
  const { data: feed, error, isFetching, isPaused, refetch } = query;
  const isReadable = useIsReadable(feed);
  const refresh = useCallback(() => refetch({ cancelRefetch: false }), [refetch]);
  useFocusEffect(
    useCallback(() => {
      refresh();
    }, [refresh]),
  );
  // Without a network a refetch waits for it, and the spinner would turn all that time.
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(async () => {
    if (onlineManager.isOnline()) await refresh();
  });

  const isOpinion = section === BuildConfig.OPINION_SECTION;
  if (error) {
    const { code, response } = error instanceof RequestError ? error : {};
    return <GeneralError errorCode={code ?? `${response?.status}`} onActionPress={refresh} />;
  }
  // The list outlives a restart, most of its articles do not.
  if (!feed || (feed.length > 0 && !isReadable)) {
    if (isPaused) return <OfflineError onActionPress={refresh} />;
    if (isFetching) {
      return (
        <View style={styles.skeleton}>
          {isOpinion ? (
            <NewsOpinionSkeletonLoader />
          ) : (
            <NewsOverviewSkeletonLoader width={safeTabletWidth} nodefeed />
          )}
        </View>
      );
    }
  }

  const openArticle: ArticlePress = (urn, options) =>
    openTeaser(urn, options, {
      source: getNodeSnowplowArticleSource(section, node),
      action: getNodeSnowplowTransitionType(section, node),
      articleUrns: feed?.map((item) => item.urn),
    });
  const banner = (adUnitId: string, format: AdvertisementFormat) => (
    <AdBanner
      adUnitId={adUnitId}
      sizes={adSizeTypes[format]}
      title={i18n.t("news.advertisement")}
      targetingOptions={{ section, node }}
      refreshAd={isRefetchingByUser}
      style={styles.banner}
    />
  );

  return (
    <FeedList
      section="News"
      data={feed}
      keyExtractor={({ urn }) => urn}
      renderItem={({ item: { urn }, index }) =>
        isOpinion ? (
          <NewsOpinionItem urn={urn} index={index} articleOnPress={openArticle} />
        ) : (
          <View style={styles.row}>
            <TeaserCell
              urn={urn}
              index={index}
              cellType={index === 0 ? ArticleCellTypes.Big : ArticleCellTypes.Small}
              width={index === 0 ? bigWidth : undefined}
              hideSeparator={index === 0}
              hideSkeletonLoader
              onArticlePress={openArticle}
              onBlogPress={openArticle}
            />
            {index === FOURTH && banner(adUnitAds.sectionTop, AdvertisementFormat.topbanner)}
          </View>
        )
      }
      ListFooterComponent={banner(adUnitAds.sectionMid, AdvertisementFormat.midbanner)}
      refreshing={isRefetchingByUser && !isPaused}
      onRefresh={refetchByUser}
    />
  );
}

const styles = StyleSheet.create({
  skeleton: { flex: 1, alignItems: "center", overflow: "hidden" },
  row: { alignItems: "center" },
  banner: { alignSelf: "center", marginBottom: doubleBaseMargin },
});
