import { settingsFor } from "../../../config/settings";

test.each([
  ["vanta", 390, "introWaveVanta", "introWaveDark", "headerWaveVanta"],
  ["vanta", 1024, "introWaveTabletVanta", "introWaveTabletDark", "headerWaveVanta"],
  ["lumeo", 390, "introWaveLumeo", "introWaveDark", "headerWaveLumeo"],
  ["lumeo", 1024, "introWaveTabletLumeo", "introWaveTabletDark", "headerWaveLumeo"],
] as const)("%s at a width of %i", (brand, width, intro, introDark, header) => {
  globalThis.__settings = settingsFor(brand, "http://localhost");
  window.innerWidth = width;
  jest.isolateModules(() => {
    const waves = require("./weekendWaves");
    const { Illustrations } = require("./illustrations");
    expect(Illustrations.weekend.introBottom).toBe(waves[intro]);
    expect(Illustrations.weekend.introBottomDark).toBe(waves[introDark]);
    expect(Illustrations.weekend.introTop).toBe(waves[header]);
  });
});
