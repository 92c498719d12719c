import { Illustrations } from "../illustrations/illustrations";
import { ImageAssets } from "./images";

/** Returns the images for a brand and colour scheme. */
export function brandImages(isVanta: boolean, isLight: boolean) {
  const { onboarding, profile, weekend: pictures } = ImageAssets;
  const { weekend: drawings } = Illustrations;
  const ofBrand = <P>(vanta: P, lumeo: P) => (isVanta ? vanta : lumeo);
  const pick = <P>(vanta: P, lumeo: P, dark: P) => (isLight ? ofBrand(vanta, lumeo) : dark);
  return {
    digitalEditionThumbnail: ofBrand(
      ImageAssets.digitalEditionThumbnailVanta,
      ImageAssets.digitalEditionThumbnailLumeo,
    ),
    placeholderImageSearch: ofBrand(
      ImageAssets.placeholderImageSearchVanta,
      ImageAssets.placeholderImageSearchLumeo,
    ),
    logo: pick(
      ImageAssets.vantaLogoLight,
      ImageAssets.lumeoLogoLight,
      ofBrand(ImageAssets.vantaLogoDark, ImageAssets.lumeoLogoDark),
    ),
    investorLogo: pick(
      ImageAssets.kapitorLogo,
      ImageAssets.placemorLogo,
      ofBrand(ImageAssets.kapitorLogoDark, ImageAssets.placemorLogoDark),
    ),
    profileIllustration: isLight ? profile.loggedOut : profile.loggedOutDarkmode,
    onboarding: {
      headerBackgroundGradient: pick(
        onboarding.onboardingHeaderVantaGradient,
        onboarding.onboardingHeaderLumeoGradient,
        onboarding.onboardingHeaderDarkGradient,
      ),
      appTrackingLogo: pick(
        onboarding.appTrackingLogoVanta,
        onboarding.appTrackingLogoLumeo,
        onboarding.appTrackingLogoDark,
      ),
      notificationSelectionLogo: pick(
        onboarding.notificationSelectionLogoVanta,
        onboarding.notificationSelectionLogoLumeo,
        onboarding.notificationSelectionLogoDark,
      ),
      authenticationOverviewLogo: pick(
        onboarding.authenticationOverviewLogoVanta,
        onboarding.authenticationOverviewLogoLumeo,
        onboarding.authenticationOverviewLogoDark,
      ),
    },
    weekend: {
      logo: pictures.logo,
      arrows: Illustrations.tripleArrowsDown,
      headerTopWave: isLight ? drawings.introTop : drawings.introTopDark,
      headerBottomWave: isLight ? drawings.introBottom : drawings.introBottomDark,
      opinionsTitle: isLight ? pictures.opinionsTitle : pictures.opinionsTitleDark,
      opinionsTopWave: isLight ? drawings.opinionsTop : drawings.opinionsTopDark,
      opinionsBottomWave: isLight ? drawings.opinionsBottom : drawings.opinionsBottomDark,
      footerWave: isLight ? drawings.footer : drawings.footerDark,
      footerGradient: isLight ? drawings.footerBackground : drawings.footerBackgroundDark,
      coverUpLeft: isLight ? drawings.coverupLeftLight : drawings.coverupLeftDark,
      coverUpRight: isLight ? drawings.coverupRightLight : drawings.coverupRightDark,
    },
    emptyState: isLight ? Illustrations.emptyState : Illustrations.emptyStateDM,
  };
}

export type BrandImages = ReturnType<typeof brandImages>;

export function magazineImages(isLight: boolean) {
  const { guides, logoLight, logoDark } = ImageAssets.mirelo;
  return { guides, logo: isLight ? logoLight : logoDark };
}

export type MagazineImages = ReturnType<typeof magazineImages>;
