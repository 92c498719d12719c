import { onlineManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { useDispatch, useStore } from "react-redux";
import { SnowplowActions, SnowplowCategories } from "@/analytics/model/vocabulary";
import { actionTrackActionStruckEvent } from "@/analytics/state/trackingActions";
import { isAndroid } from "@/core/config/buildConfig";
import { outcomeOfQuery } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { useRecovery } from "@/core/load/useRecovery";
import { actionSetUserToken, selectUserToken, type TokenState } from "@/core/state/token";
import { renewAuth0Token } from "@/core/tokens/renewAuth0Token";
import { isTablet } from "@/design/device";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import { EventStatus, epaper } from "@/platform/vendors/epaper";
import { ARCHIVE_DAYS } from "../../model/printEdition";
import {
  useContentPackages,
  useEditionToken,
  usePublications,
  useSupplementPublications,
} from "../../queries/printEdition";

// A download goes on when the kiosk is left: the reader hears of a failure wherever they are.
epaper.addDownloadPublicationListener(({ status }) => {
  if (status === EventStatus.FAILED) showToast(i18n.t("newspaper.kiosk.error"));
});

/** The editions of the newspaper, and what can be done with one. */
export function useTwipe(editionDate?: string) {
  const dispatch = useDispatch();
  const store = useStore<{ token: TokenState }>();
  const token = useEditionToken();
  const packages = useContentPackages(token.data, editionDate);
  const publications = usePublications(packages.data, packages.isFetching);
  const supplements = useSupplementPublications(token.data);

  useEffect(() => {
    epaper.setDaysToArchive(ARCHIVE_DAYS).catch(() => undefined);
    epaper.setTwoPagesEnabled(isTablet());
  }, []);
  useRefreshOnFocus(packages.refetch, !token.data);

  const refetch = () => (token.data ? packages : token).refetch();
  // The token leads to the packages and those to the publications, which are refetched after them.
  const outcomes = [outcomeOfQuery(token.data ? packages : token), ...publications.outcomes];
  const outcome = outcomes.find((each) => each !== "answered") ?? "answered";
  const load = useLoad(outcome, Boolean(packages.data?.length), refetch);
  useRecovery(outcomeOfQuery(supplements), supplements.refetch);

  /** The reader's own token, renewed when it must be; without an answer the old one has to do. */
  const passToken = async () => {
    const user = selectUserToken(store.getState());
    const renewed = user?.isAuth0UserToken
      ? await renewAuth0Token(user, (next) => dispatch(actionSetUserToken(next)))
      : user;
    epaper.setAccessToken(renewed?.accessToken ?? "");
  };
  const track = (action: string, packageId: number) =>
    dispatch(
      actionTrackActionStruckEvent(
        SnowplowCategories.NEWSPAPER_DOWNLOAD,
        action,
        String(packageId),
      ),
    );

  return {
    load,
    publications: publications.publicationData,
    supplements: supplements.data,
    isFetching: publications.isFetching,
    ...useRefreshByUser(refetch),

    async openTwipeMainPublication(packageId?: number, publicationId?: number): Promise<void> {
      const tokenPassed = passToken();
      if (!packageId || !publicationId) return;
      const isStored = await epaper.isPublicationDownloaded(packageId, publicationId);
      // Only a download needs the token, whose renewal can take long on a poor network.
      if (!isStored) await tokenPassed;
      if (isAndroid() && onlineManager.isOnline() && !isStored)
        epaper.downloadPublication(packageId, publicationId);
      await epaper.openPublication(packageId, publicationId);
      track(SnowplowActions.OPEN, packageId);
    },

    async downloadPublication(packageId?: number, publicationId?: number): Promise<void> {
      await passToken();
      if (!packageId || !publicationId) return;
      epaper.downloadPublication(packageId, publicationId);
      track(SnowplowActions.DOWNLOAD, packageId);
    },
  };
}
