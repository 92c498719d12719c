import { Suspense } from "react";
import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { lazyComponent } from "@/design/lazyComponent";
import { Metrics } from "@/design/metrics";

const PodcastCell = lazyComponent(
  async () => (await import("@/media/components/PodcastCell/PodcastCell")).PodcastCell,
);

type PodcastBlockProps = { podcast: NonNullable<NewsItem["podcast"]>; width: number };

/**
 * A podcast episode in the news feed. The feed sends no media ID, so the audio URL serves as the
 * ID.
 */
export const PodcastBlock = ({ podcast, width }: PodcastBlockProps) => (
  <View style={[styles.place, { width }]}>
    <Suspense fallback={null}>
      <PodcastCell
        podcast={{ ...podcast, mediaId: podcast.audioUrl, subtitle: podcast.description }}
      />
    </Suspense>
  </View>
);

/** The height that is reserved for the podcast cell while its code loads. */
const HEIGHT = 80;

const styles = StyleSheet.create({
  place: {
    alignSelf: "center",
    minHeight: HEIGHT + 2 * Metrics.baseMargin,
    padding: Metrics.baseMargin,
  },
});
