import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { actionFetchMostRecentNews, selectMostRecentNewsFeed } from "@/content/state/news";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { DefaultError } from "@/design/components/errors/DefaultError";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { LoadError } from "@/design/components/errors/LoadError";
import { Loader } from "@/design/components/Loader/Loader";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import type { FeedListHandle } from "@/teasers/components/FeedList/FeedList";
import { NewsTimeline } from "@/teasers/components/NewsTimeline/NewsTimeline";
import { useListRequest } from "../../queries/listRequest";
import { NewPostsButton } from "./NewPostsButton";

/** What comes in the background waits behind a button: rows never move under the reader's finger. */
export function NewsTimelineContainer({
  navigateToArticle,
}: {
  navigateToArticle: (urn: string) => void;
}) {
  const latest = useSelector(selectMostRecentNewsFeed);
  const request = useListRequest(actionFetchMostRecentNews);
  const { isSuccess, isError, isOffline, isReloading, fetch, reload } = request;
  const hasFinished = useFinishAnimations(fetch);
  useRefreshOnFocus(fetch);

  const [visible, setVisible] = useState(latest);
  const [wasReloading, setWasReloading] = useState(isReloading);
  if (wasReloading !== isReloading) setWasReloading(isReloading);
  const hasReloaded = wasReloading && !isReloading && isSuccess;
  const isFirst = visible.feed.length === 0 && latest.feed.length > 0;
  if (visible !== latest && (hasReloaded || isFirst)) setVisible(latest);
  const hasNewPosts = latest.feed.length > 0 && latest.hash !== visible.hash;

  const timeline = useRef<FeedListHandle>(null);
  const showNewPosts = () => {
    setVisible(latest);
    timeline.current?.scrollToStart();
  };

  const isEmpty = visible.feed.length === 0;
  if (isError && isEmpty) return <LoadError isOffline={isOffline} onActionPress={fetch} />;
  if (isSuccess && isEmpty) {
    return (
      <DefaultError
        icon={Icons.Globe}
        description={i18n.t("general.noArticles")}
        action={i18n.t("errors.general.action")}
        onActionPress={fetch}
      />
    );
  }
  if (isEmpty || !hasFinished) return <Loader />;
  return (
    <ErrorBoundary
      FallbackComponent={({ resetErrorBoundary }) => (
        <GeneralError
          onActionPress={() => {
            resetErrorBoundary();
            fetch();
          }}
        />
      )}
    >
      <View style={styles.page}>
        <NewsTimeline
          ref={timeline}
          mostRecentNews={visible.feed}
          navigateToArticle={navigateToArticle}
          onRefresh={reload}
          isReloading={isReloading}
        />
        {hasNewPosts && <NewPostsButton onPress={showNewPosts} />}
        {isOffline && <OfflineMessageBox onRefresh={fetch} />}
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
