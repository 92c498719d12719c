import { useDispatch, useSelector } from "react-redux";
import { useActionLoad, useQueryLoad } from "@/core/load/useLoad";
import { selectHasSubscription, subscriptionFetch } from "@/core/state/subscription";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { Loader } from "@/design/components/Loader/Loader";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { useTheme } from "@/design/theme/useTheme";
import { PaywallDenied } from "@/teasers/components/Paywall/PaywallDenied";
import { EpisodeList } from "../../components/EpisodeList/EpisodeList";
import { usePlaylistClips } from "../../queries/episodes";
import { usePlaylistQuery } from "../../queries/playlists";
import { PlaylistHeader } from "./PlaylistHeader";

const { view, flatList } = PodcastTestIds.playlist;

/**
 * Shows a programme and its episodes, which play in sequence. Some programmes need a subscription.
 */
export function Playlist({ mediaId, sponsored }: { mediaId: string; sponsored?: boolean }) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const hasSubscription = useSelector(selectHasSubscription);
  const { grayToBlackBackground } = useTheme().mainTheme.colors;
  const { login } = useAuthentication();
  const query = usePlaylistQuery(mediaId, sponsored);
  const clips = usePlaylistClips(mediaId);
  const load = useQueryLoad(query);
  const subscription = useActionLoad(subscriptionFetch(), hasSubscription !== undefined);

  // The reader's subscription is refetched on focus and after a login, since it may have changed.
  useOnFocus(() => {
    if (isLoggedIn) dispatch(subscriptionFetch());
  }, [isLoggedIn]);

  const { data: playlist } = query;
  const loader = <Loader backgroundColor={grayToBlackBackground} />;
  if (load.state !== "ready") return <LoadStatus load={load} skeleton={loader} />;
  if (playlist?.premium && !hasSubscription) {
    // The paywall appears only after the server has confirmed that the reader has no subscription,
    // so that it never flashes for a subscriber.
    return hasSubscription === undefined ? (
      <LoadStatus load={subscription} skeleton={loader} />
    ) : (
      <PaywallDenied playlist={playlist} action={() => login()} />
    );
  }
  return (
    <EpisodeList
      query={clips}
      header={playlist ? <PlaylistHeader playlist={playlist} /> : undefined}
      playlist={playlist ?? undefined}
      ids={{ view, flatList, row: flatList }}
    />
  );
}
