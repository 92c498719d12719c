import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Paywall } from "@/teasers/components/Paywall/Paywall";
import { chooseArticleView } from "../../model/chooseArticleView";
import { WebsiteArticle } from "../WebsiteArticle/WebsiteArticle";

export type ArticleGateProps = {
  urn: string;
  article?: Article;
  /** In place of an article. */
  blog?: BlogArticle;
  isOffline: boolean;
  isError: boolean;
  hasAccess?: boolean;
  isAccessLoading: boolean;
  /** Asks again for the article and the access to it. */
  onRefresh: () => void;
  /** The article, for those who can and may read it here. */
  children: ReactNode;
};

/** An article or a live blog, or what stands in its place. */
export function ArticleGate({
  urn,
  article,
  blog,
  onRefresh,
  children,
  ...known
}: ArticleGateProps) {
  switch (chooseArticleView({ article: article ?? blog, ...known })) {
    case "offline":
      return (
        <View style={styles.fill}>
          <OfflineError onActionPress={onRefresh} />
        </View>
      );
    case "paywall":
      return <Paywall urn={urn} article={article} blog={blog} />;
    case "website":
      return (
        <WebsiteArticle
          urn={urn}
          title={(article ?? blog)?.title}
          renderUrl={article?.extraParameters?.redirectUrl}
        />
      );
    default:
      return children;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
