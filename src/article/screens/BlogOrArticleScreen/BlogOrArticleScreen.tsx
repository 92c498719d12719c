import { type RouteProp, useRoute } from "@react-navigation/native";
import { useDispatch } from "react-redux";
import { getSnowplowPageBySource } from "@/analytics/model/articlePages";
import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { removeAccessToken } from "@/content/model/websiteUrl";
import { BuildConfig } from "@/core/config/buildConfig";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";
import { useNavigation } from "@/navigation/useNavigation";
import { NewsBlogOrArticleContainer } from "../../components/NewsBlogOrArticleContainer/NewsBlogOrArticleContainer";

/** Resolves the ID in a link to a live blog, an article or a page of the website. */
export function BlogOrArticleScreen() {
  const { id, url, postUrn, accessToken, source, transitionType } =
    useRoute<RouteProp<RootRoutes, "BlogOrArticle">>().params;
  const navigation = useNavigation();
  const dispatch = useDispatch();

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else NavigationService.replace("Home");
  };
  // A deep link with the app's custom scheme has no website URL, so one is built for analytics.
  const link = url ?? `${BuildConfig.AGENCY}://blogOrArticle/${id}`;
  return (
    <Screen style={{ paddingTop: 0 }}>
      <NewsBlogOrArticleContainer
        key={id}
        {...{ id, url, postUrn, accessToken }}
        onNavigateBack={goBack}
        onFocusTracking={(assetUrn, hasAccess, trackingLocation) =>
          dispatch(
            actionTrackPageView(getSnowplowPageBySource(source ?? SnowplowArticleSource.DEEPLINK), {
              assetUrn,
              transitionType,
              referrerURL: removeAccessToken(link),
              isNonEditorialContent: !hasAccess,
              hasAccess,
              trackingLocation,
            }),
          )
        }
      />
    </Screen>
  );
}
