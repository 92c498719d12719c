import { isVanta } from "@/core/config/buildConfig";
import { isTablet } from "../device";
import { dashedArrow, tripleArrows } from "./arrows";
import { leftCoverUpDark, leftCoverUpLight, rightCoverUpDark, rightCoverUpLight } from "./coverUps";
import { emptyStateDark, emptyStateLight } from "./emptyState";
import * as waves from "./weekendWaves";

const byBrand = <D>(vanta: D, lumeo: D) => (isVanta() ? vanta : lumeo);
const byDevice = <D>(tablet: D, phone: D) => (isTablet() ? tablet : phone);

/** The illustrations for the current brand and device, including their light and dark variants. */
export const Illustrations = {
  tripleArrowsDown: tripleArrows,
  weekend: {
    introTop: byBrand(waves.headerWaveVanta, waves.headerWaveLumeo),
    introTopDark: waves.headerWaveDark,
    introBottom: byDevice(
      byBrand(waves.introWaveTabletVanta, waves.introWaveTabletLumeo),
      byBrand(waves.introWaveVanta, waves.introWaveLumeo),
    ),
    introBottomDark: byDevice(waves.introWaveTabletDark, waves.introWaveDark),
    opinionsTop: waves.opinionsTopWaveLight,
    opinionsTopDark: waves.opinionsTopWaveDark,
    opinionsBottom: waves.opinionsBottomWaveLight,
    opinionsBottomDark: waves.opinionsBottomWaveDark,
    footer: byBrand(waves.footerWaveVanta, waves.footerWaveLumeo),
    footerDark: waves.footerWaveDark,
    footerBackground: byBrand(waves.footerBackgroundVanta, waves.footerBackgroundLumeo),
    footerBackgroundDark: waves.footerBackgroundDark,
    coverupLeftLight: leftCoverUpLight,
    coverupRightLight: rightCoverUpLight,
    coverupLeftDark: leftCoverUpDark,
    coverupRightDark: rightCoverUpDark,
  },
  emptyState: emptyStateLight,
  emptyStateDM: emptyStateDark,
  fabArrow: dashedArrow,
};
