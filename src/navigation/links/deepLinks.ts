import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import { tabStorage } from "@/platform/browser/tabStorage";
import { MireloGuideCategoryEnum, type Place } from "../model/routes";
import { NavigationService } from "../navigationService";
import { getFullDomain, isOwnSite } from "./addresses";

/** The screens that a push notification can open by a fixed deep link path. */
const PAGES: Readonly<Record<string, Place>> = {
  newspaper: ["PrintEditionNewspaper"],
  printEditionNewspaper: ["PrintEditionNewspaper"],
  customNewsFeed: ["NewsNodefeed"],
  marketOverview: ["MarketOverview"],
  watchlist: ["Watchlist"],
  wallet: ["Wallet"],
  recentEpisodes: ["RecentEpisodes"],
  allEpisodes: ["AllEpisodes"],
  audioArticles: ["AudioArticles"],
  notification: ["Notifications"],
  mirelo: ["MireloHome"],
  mireloGuide: ["Guide"],
};

/**
 * The key under which a browser tab keeps the token of a gift link. The address of an article does
 * not hold the token, and a reload would otherwise lock the article.
 */
export const giftKey = (articleId: string) => `gift/${articleId}`;

const isNumber = (text: string) => /^\d+$/.test(text);

/** Returns the screen for a deep link path, or undefined for an unknown path or an invalid id. */
export function readPath(path: string): Place | undefined {
  const [page, id, ...rest] = path.split(/[?#]/)[0].split("/").filter(Boolean);
  if (!page || rest.length) return undefined;
  if (id === undefined) return Object.hasOwn(PAGES, page) ? PAGES[page] : undefined;
  if (page === "blogOrArticle" && isNumber(id)) {
    // The link to a post of a live blog names the post, so that a new tab can scroll to it.
    const post = /[?&]post=(\d+)/.exec(path)?.[1];
    const postUrn = post && appendArticleTypeToUrn(post, UrnType.BLOG_POST);
    return ["BlogOrArticle", { id, postUrn, accessToken: tabStorage.get(giftKey(id)) }];
  }
  if (page === "issue" && isNumber(id)) return ["Stock", { urn: `urn:issue:${id}` }];
  if (page !== "mireloGuide") return undefined;
  const guide = Object.values(MireloGuideCategoryEnum).find(
    (name) => name.toLowerCase() === id.toLowerCase(),
  );
  return guide ? ["MireloGuide", { mireloGuideCategory: guide }] : PAGES.mireloGuide;
}

/**
 * Opens the screen for a deep link, such as that of a push notification. The link uses either the
 * app's URL scheme or the address of the brand's website.
 */
export function openDeepLink(link: string): void {
  const isWebAddress = /^https?:/i.test(link);
  if (isWebAddress && !isOwnSite(link)) return;
  const place = readPath(
    isWebAddress
      ? new URL(link).pathname.replace(new URL(getFullDomain()).pathname, "/")
      : link.replace(/^[a-z][\w+.-]*:\/\//i, ""),
  );
  if (place) NavigationService.navigate(...place);
}
