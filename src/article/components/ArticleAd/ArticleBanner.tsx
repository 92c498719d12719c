import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import type { Article } from "@/content/model/article/Article";
import { Metrics } from "@/design/metrics";
import { AdBanner } from "@/teasers/components/AdBanner/AdBanner";
import { getTargetingOptions } from "@/teasers/model/adTargeting";

type ArticleBannerProps = Omit<
  ComponentProps<typeof AdBanner>,
  "articleUrl" | "targetingOptions" | "style"
> & { article?: Article };

/** A banner ad that is targeted by the content of the article around it. */
export const ArticleBanner = ({ article, ...banner }: ArticleBannerProps) => (
  <AdBanner
    {...banner}
    articleUrl={article?.shareUrl}
    targetingOptions={getTargetingOptions(article)}
    style={styles.banner}
  />
);

const styles = StyleSheet.create({ banner: { marginBottom: Metrics.baseMargin } });
