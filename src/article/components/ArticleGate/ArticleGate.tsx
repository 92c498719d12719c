import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import type { Load } from "@/core/load/useLoad";
import { useOnline } from "@/core/useOnline";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useTheme } from "@/design/theme/useTheme";
import { Paywall } from "@/teasers/components/Paywall/Paywall";
import { chooseArticleView } from "../../model/chooseArticleView";
import type { Access } from "../ArticleContainer/useAccess";
import { WebsiteArticle } from "../WebsiteArticle/WebsiteArticle";

export type ArticleGateProps = {
  urn: string;
  article?: Article;
  /** The live blog, for pages that show a blog instead of an article. */
  blog?: BlogArticle;
  load: Load;
  access: Access;
  /** The content to render once the article or blog has loaded and the reader has access to it. */
  children: ReactNode;
};

/** Renders an article or live blog, or else an error, the paywall or the website's version. */
export function ArticleGate({ urn, article, blog, load, access, children }: ArticleGateProps) {
  const isOnline = useOnline();
  const [isOnWebsite, setOnWebsite] = useState(false);
  const view = chooseArticleView({ article: article ?? blog, load, access, isOnWebsite });
  if (view === "website" && !isOnWebsite) setOnWebsite(true);
  switch (view) {
    case "offline":
      return <PageStatus load={load} />;
    case "unchecked":
      return <PageStatus load={access.load} />;
    case "paywall":
      return <Paywall article={article} blog={blog} checkAccess={access.check} />;
    case "website":
      return (
        <WebsiteArticle
          urn={urn}
          title={(article ?? blog)?.title}
          renderUrl={article?.extraParameters?.redirectUrl}
        />
      );
    default:
      return (
        <>
          {children}
          {/* Without a network nothing is refreshed, and the newsroom may have withdrawn the article. In
              both cases the reader is left to read. */}
          {isOnline && load.state === "ready" && !load.isRefused && <LoadStatus load={load} />}
        </>
      );
  }
}

/**
 * Shows a loader or an error in place of an article. Just after the response arrives, the load
 * state is briefly "empty" while the article is read from storage, so that state shows the loader.
 */
export function PageStatus({ load }: { load: Load }) {
  const { top } = useSafeAreaInsets();
  const { background } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.fill, { borderTopWidth: top, borderTopColor: background }]}>
      <LoadStatus load={load.state === "empty" ? { ...load, state: "loading" } : load} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
