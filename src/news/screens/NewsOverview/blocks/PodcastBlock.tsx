import { Suspense } from "react";
import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { lazyPart } from "@/design/lazyPart";
import { Metrics } from "@/design/metrics";

const PodcastCell = lazyPart(
  async () => (await import("@/media/components/PodcastCell/PodcastCell")).PodcastCell,
);

type PodcastBlockProps = { podcast: NonNullable<NewsItem["podcast"]>; width: number };

/** An episode among the news, which knows no more of it than its sound and its names. */
export const PodcastBlock = ({ podcast, width }: PodcastBlockProps) => (
  <View style={[styles.place, { width }]}>
    <Suspense fallback={null}>
      <PodcastCell
        podcast={{ ...podcast, mediaId: podcast.audioUrl, subtitle: podcast.description }}
      />
    </Suspense>
  </View>
);

/** Kept free for the row until it comes. */
const HEIGHT = 80;

const styles = StyleSheet.create({
  place: {
    alignSelf: "center",
    minHeight: HEIGHT + 2 * Metrics.baseMargin,
    padding: Metrics.baseMargin,
  },
});
