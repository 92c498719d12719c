import { vantaDark, vantaLight } from "./colorSets";
import { ImageAssets } from "./images";
import { mireloDark, mireloLight } from "./mireloColors";
import { mireloTheme, vantaTheme } from "./themes";

test.each([
  ["light", vantaLight, "vantaLogoLight", mireloLight, "logoLight", "dark-content"],
  ["dark", vantaDark, "vantaLogoDark", mireloDark, "logoDark", "light-content"],
  // When no light or dark scheme is given, the theme has the light colours and dark-mode images.
  [undefined, vantaLight, "vantaLogoDark", mireloDark, "logoDark", "light-content"],
] as const)("scheme %s", (scheme, colors, logo, magazineColors, magazineLogo, statusbar) => {
  const brand = vantaTheme(scheme);
  expect(brand.colors).toBe(colors);
  expect(brand.images.logo).toBe(ImageAssets[logo]);
  expect(brand.statusbarStyle).toBe("light-content");

  const magazine = mireloTheme(scheme);
  expect(magazine.colors).toBe(magazineColors);
  expect(magazine.images.logo).toBe(ImageAssets.mirelo[magazineLogo]);
  expect(magazine.statusbarStyle).toBe(statusbar);
});
