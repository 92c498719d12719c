import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import type { Load } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { Paywall } from "@/teasers/components/Paywall/Paywall";
import { chooseArticleView } from "../../model/chooseArticleView";
import type { Access } from "../ArticleContainer/useAccess";
import { WebsiteArticle } from "../WebsiteArticle/WebsiteArticle";

export type ArticleGateProps = {
  urn: string;
  article?: Article;
  /** In place of an article. */
  blog?: BlogArticle;
  load: Load;
  access: Access;
  /** The article, for those who can and may read it here. */
  children: ReactNode;
};

/** An article or a live blog, or what stands in its place. */
export function ArticleGate({ urn, article, blog, load, access, children }: ArticleGateProps) {
  switch (chooseArticleView({ article: article ?? blog, load, access })) {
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
      return children;
  }
}

/** The loader or the failure. After an answer the stored copy is still being read, which is no failure. */
export const PageStatus = ({ load }: { load: Load }) => (
  <View style={styles.fill}>
    <LoadStatus load={load.state === "empty" ? { ...load, state: "loading" } : load} />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
