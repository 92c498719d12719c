import { useEffect, useEffectEvent, useRef } from "react";
import type { View } from "react-native";
import type { BlogPost } from "@/content/model/article/BlogArticle";
import type { ListHandle } from "@/design/components/List/List";
import { Metrics } from "@/design/metrics";
import { useReaderScroll } from "@/platform/browser/readerScroll";
import { afterInteractions } from "@/platform/system/interactions";

const SPACE_ABOVE = 2 * Metrics.margins.xlarge;
/** Milliseconds until what was scrolled stands. */
const LANDING = 100;

const measureTop = (view: View) =>
  new Promise<number>((resolve) => view.measureInWindow((_x, y) => resolve(y)));

/**
 * Opens a list of posts at one of them, and keeps it there while what stands above it still loads,
 * until the reader scrolls.
 */
export function useOpenAtPost(posts: readonly BlogPost[] = [], postUrn?: string) {
  const list = useRef<ListHandle>(null);
  const start = useRef<View>(null);
  const post = useRef<View>(null);
  const hasReaderScrolled = useRef(false);
  // Above the first post stands the blog's own beginning.
  const index = postUrn ? posts.findIndex(({ urn }) => urn === postUrn) : 0;

  /** Where beginning and post stood after the last landing. */
  const landed = useRef<readonly number[]>(undefined);
  const measure = () =>
    start.current && post.current
      ? Promise.all([measureTop(start.current), measureTop(post.current)])
      : undefined;

  // At once: on a ride past the other posts all their embeds would load and move the goal. And by
  // measure: the list still knows where the post stood before the ones above it grew.
  const scrollToPost = async () => {
    const tops = index > 0 && !hasReaderScrolled.current && (await measure());
    if (!tops) return;
    // Frames keep wheel and fingers to themselves. What grows moves one of the two, a reader both.
    if (landed.current?.every((top, at) => Math.abs(top - tops[at]) > 1))
      hasReaderScrolled.current = true;
    if (hasReaderScrolled.current) return;
    const [from, to] = tops;
    list.current?.scrollToOffset({ offset: to - from - SPACE_ABOVE, animated: false });
    landed.current = undefined;
    setTimeout(async () => {
      landed.current = await measure();
    }, LANDING);
  };
  const open = useEffectEvent(() => scrollToPost());
  // biome-ignore lint/correctness/useExhaustiveDependencies: new posts move the one that is sought
  useEffect(() => afterInteractions(() => open()), [posts, postUrn]);

  const scrollProps = useReaderScroll(() => {
    hasReaderScrolled.current = true;
  });

  const stay = useRef<() => void>(undefined);
  useEffect(() => () => stay.current?.(), []);

  return {
    list,
    /** Goes to the first view in the list. */
    start,
    /** Goes to the view of the post that is sought. */
    post,
    postsAbove: Math.max(index, 0),
    onPostLoad() {
      stay.current?.();
      stay.current = afterInteractions(() => scrollToPost());
    },
    scrollProps,
  };
}
