import { useEffect } from "react";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { useAuthentication } from "@/core/useAuthentication";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { onAppStateChange } from "@/platform/system/appState";
import { PaywallDenied } from "./PaywallDenied";

type PaywallProps = {
  article?: Article;
  blog?: BlogArticle;
  /** Must stay the same function between renders. */
  checkAccess: () => void;
};

/** Takes the place of an article or blog that the reader was refused. */
export function Paywall({ article, blog, checkAccess }: PaywallProps) {
  const { login } = useAuthentication();
  // The reader may come back with a subscription, from the offer's page or another app.
  useRefreshOnFocus(checkAccess);
  useEffect(() => onAppStateChange((state) => state === "active" && checkAccess()), [checkAccess]);
  return <PaywallDenied article={article} blog={blog} action={() => login()} />;
}
