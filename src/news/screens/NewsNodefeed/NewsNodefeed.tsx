import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import {
  getNodeSnowplowArticleSource,
  getNodeSnowplowTransitionType,
} from "@/analytics/model/feedTracking";
import { AdvertisementFormat, adSizeTypes } from "@/content/model/feed/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { isOfEarlierRun } from "@/core/http/queryClient";
import { RequestError } from "@/core/request/sendRequest";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { FailureBox } from "@/design/components/OfflineMessageBox/FailureBox";
import { isTablet } from "@/design/device";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { useTheme } from "@/design/theme/useTheme";
import { HideableView } from "@/platform/views/hidden/Hideable";
import { AdBanner } from "@/teasers/components/AdBanner/AdBanner";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { TeaserCell } from "@/teasers/components/TeaserCell/TeaserCell";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { adUnitAds } from "@/teasers/model/adUnits";
import { openTeaser } from "@/teasers/openTeaser";
import { NewsOverviewSkeletonLoader } from "../../components/NewsOverviewSkeletonLoader/NewsOverviewSkeletonLoader";
import { useCustomNewsSection } from "../../queries/customNewsSection";
import { NewsOpinionItem } from "./NewsOpinionItem";
import { NewsOpinionSkeletonLoader } from "./NewsOpinionSkeletonLoader";

const { doubleBaseMargin, margins, safeTabletWidth, screenWidth } = Metrics;

/** A banner follows it. */
const FOURTH = 3;
/** The big cell of a tablet leaves so much free beside itself: its edges are those of the rows. */
const bigWidth = isTablet() ? safeTabletWidth + margins.xlarge : screenWidth;

type NewsNodefeedProps = { section: string; node?: string };

export function NewsNodefeed({ section, node }: NewsNodefeedProps) {
  const { screen } = useTheme().mainTheme.colors;
  const query = useCustomNewsSection(section, node);
  const { data: feed, error, dataUpdatedAt, isPaused, refetch } = query;
  const refresh = useCallback(() => refetch({ cancelRefetch: false }), [refetch]);
  useFocusEffect(
    useCallback(() => {
      refresh();
    }, [refresh]),
  );
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refresh);

  const isOpinion = section === BuildConfig.OPINION_SECTION;
  const failure = error && <GeneralError errorCode={codeOf(error)} onActionPress={refetchByUser} />;
  if (!feed) {
    if (failure) return failure;
    if (isPaused) return <OfflineError onActionPress={refresh} />;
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

  const openArticle: ArticlePress = (urn, options) =>
    openTeaser(urn, options, {
      source: getNodeSnowplowArticleSource(section, node),
      action: getNodeSnowplowTransitionType(section, node),
      articleUrns: feed.map((item) => item.urn),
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

  // At the start of the app the last run's list is better than none.
  const isCovered = Boolean(failure) && !isOfEarlierRun(dataUpdatedAt);
  return (
    <View style={styles.page}>
      <HideableView hidden={isCovered} style={styles.page}>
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
        <FailureBox error={error} onRefresh={refetchByUser} />
      </HideableView>
      {isCovered && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: screen }]}>
          {isRefetchingByUser ? <Loader /> : failure}
        </View>
      )}
    </View>
  );
}

/** What the reader can tell the help desk. */
const codeOf = (error: Error) =>
  error instanceof RequestError ? (error.code ?? String(error.response?.status)) : undefined;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  skeleton: { flex: 1, alignItems: "center", overflow: "hidden" },
  row: { alignItems: "center" },
  banner: { alignSelf: "center", marginBottom: doubleBaseMargin },
});
