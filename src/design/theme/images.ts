import type { ImageRequireSource } from "react-native";
import { isVanta } from "@/core/config/buildConfig";
import { isTablet } from "../device";

const byBrand = <P>(vanta: P, lumeo: P) => (isVanta() ? vanta : lumeo);

const files = {
  drawerThumbnails: {
    paperThumbnail: byBrand(
      require("@/resources/images/drawerMenu/vanta-paper-newspaper-thumbnail.png"),
      require("@/resources/images/drawerMenu/lumeon-paper-newspaper-thumbnail.png"),
    ),
  },
  connectLogo: byBrand(
    require("@/resources/images/logo-vanta-connect.png"),
    require("@/resources/images/logo-lumeo-connect.png"),
  ),
  placeholder: require("@/resources/images/placeholder.jpg"),
  overlayGradient: byBrand(
    require("@/resources/images/gradient-redo-VN.png"),
    require("@/resources/images/gradient-redo-UM.png"),
  ),
  breakingOverlayGradient: byBrand(
    require("@/resources/images/gradient-breaking-VN.png"),
    require("@/resources/images/gradient-breaking-UM.png"),
  ),
  digitalEditionThumbnailVanta: require("@/resources/images/digital_edition_thumbnail-vanta.png"),
  digitalEditionThumbnailLumeo: require("@/resources/images/digital_edition_thumbnail-lumeo.png"),
  profile: {
    loggedOut: require("@/resources/images/mijn_vanta_illustration.png"),
    loggedOutDarkmode: require("@/resources/images/mijn_vanta_illustration_dark_mode.png"),
  },
  tutorial: {
    logo: byBrand(
      require("@/resources/images/logo-vanta-tutorial.png"),
      require("@/resources/images/logo-lumeo-tutorial.png"),
    ),
  },
  toolbar: {
    arrow: require("@/resources/images/toolbar/arrow.png"),
    arrowShadow: require("@/resources/images/toolbar/arrow-shadow.png"),
    plusCircle: require("@/resources/images/toolbar/plus-circle.png"),
    plusCircleShadow: require("@/resources/images/toolbar/plus-circle-shadow.png"),
    share: require("@/resources/images/toolbar/share.png"),
    shareShadow: require("@/resources/images/toolbar/share-shadow.png"),
  },
  storeLogo: {
    logoVantaAndroid: require("@/resources/images/logo-vanta-play-store.png"),
    logoLumeoAndroid: require("@/resources/images/logo-lumeo-play-store.png"),
    logoVantaIos: require("@/resources/images/logo-vanta-app-store.png"),
    logoLumeoIos: require("@/resources/images/logo-lumeo-app-store.png"),
  },
  privacyConsent: byBrand(
    require("@/resources/images/privacy_consent_vanta.png"),
    require("@/resources/images/privacy_consent_lumeo.png"),
  ),
  overlay: { arrow: require("@/resources/images/overlay_arrow.png") },
  lumeoLogoLight: require("@/resources/images/branding_logo_lumeo_plain.png"),
  lumeoLogoDark: require("@/resources/images/branding_logo_lumeo_plain_dark.png"),
  vantaLogoLight: require("@/resources/images/branding_logo_vanta_plain_light.png"),
  vantaLogoDark: require("@/resources/images/branding_logo_vanta_plain_dark.png"),
  puzzle: require("@/resources/images/illu_puzzle.png"),
  platforms: {
    apple: require("@/resources/images/platforms/apple-podcasts.png"),
    deezer: require("@/resources/images/platforms/deezer.png"),
    google: require("@/resources/images/platforms/google-podcast.png"),
    spotify: require("@/resources/images/platforms/spotify.png"),
    stitcher: require("@/resources/images/platforms/stitcher.png"),
    tuneIn: require("@/resources/images/platforms/tuneIn.png"),
  },
  playlist: isTablet()
    ? require("@/resources/images/playlist_tablet.png")
    : require("@/resources/images/playlist.png"),
  mirelo: {
    logoLight: require("@/resources/images/logo-mirelo.png"),
    logoDark: require("@/resources/images/logo-mirelo-dark.png"),
    guides: require("@/resources/images/guides.png"),
    travel: require("@/resources/images/travel.png"),
    food: require("@/resources/images/food.png"),
  },
  onboarding: {
    onboardingHeaderVantaGradient: require("@/resources/images/onboarding/onboarding-header-vanta-gradient.png"),
    onboardingHeaderLumeoGradient: require("@/resources/images/onboarding/onboarding-header-lumeo-gradient.png"),
    onboardingHeaderDarkGradient: require("@/resources/images/onboarding/onboarding-header-dark-gradient.png"),
    appTrackingLogoVanta: require("@/resources/images/onboarding/onboarding-app-tracking-logo-vanta.png"),
    appTrackingLogoLumeo: require("@/resources/images/onboarding/onboarding-app-tracking-logo-lumeo.png"),
    appTrackingLogoDark: require("@/resources/images/onboarding/onboarding-app-tracking-logo-dark.png"),
    notificationSelectionLogoVanta: require("@/resources/images/onboarding/onboarding-notification-permission-logo-vanta.png"),
    notificationSelectionLogoLumeo: require("@/resources/images/onboarding/onboarding-notification-permission-logo-lumeo.png"),
    notificationSelectionLogoDark: require("@/resources/images/onboarding/onboarding-notification-permission-logo-dark.png"),
    authenticationOverviewLogoVanta: require("@/resources/images/onboarding/onboarding-authentication-overview-logo-vanta.png"),
    authenticationOverviewLogoLumeo: require("@/resources/images/onboarding/onboarding-authentication-overview-logo-lumeo.png"),
    authenticationOverviewLogoDark: require("@/resources/images/onboarding/onboarding-authentication-overview-logo-dark.png"),
  },
  weekend: {
    logo: byBrand(
      require("@/resources/images/weekend/logo-vanta.png"),
      require("@/resources/images/weekend/logo-lumeo.png"),
    ),
    opinionsTitle: byBrand(
      require("@/resources/images/weekend/opinions-title-vanta.png"),
      require("@/resources/images/weekend/opinions-title-lumeo.png"),
    ),
    opinionsTitleDark: byBrand(
      require("@/resources/images/weekend/opinions-title-vanta-dark.png"),
      require("@/resources/images/weekend/opinions-title-lumeo-dark.png"),
    ),
  },
  arrow: require("@/resources/images/arrow_centered.png"),
  placeholderImageSearchVanta: require("@/resources/images/dummy_image_markten.jpg"),
  placeholderImageSearchLumeo: require("@/resources/images/dummy_image_les_marches.jpg"),
  kapitorLogo: require("@/resources/images/logoKapitor.png"),
  kapitorLogoDark: require("@/resources/images/logoKapitorDark.png"),
  placemorLogo: require("@/resources/images/logoPlacemor.png"),
  placemorLogoDark: require("@/resources/images/logoPlacemorDark.png"),
  video: {
    vanta: require("@/resources/images/video/logo_Vanta.png"),
    mirelo: require("@/resources/images/video/logo_Mirelo.png"),
    kapitor: require("@/resources/images/video/logo_Kapitor.png"),
    vantaConnect: require("@/resources/images/video/logo_Vanta_connect.png"),
  },
};

// Metro's `require` of an image file returns `any`, so this type maps those to image sources.
type Images<T> = {
  readonly [K in keyof T]: 0 extends 1 & T[K] ? ImageRequireSource : Images<T[K]>;
};

/** The app's bitmap images. Variants for the brand and the device are chosen once, at startup. */
export const ImageAssets: Images<typeof files> = files;
