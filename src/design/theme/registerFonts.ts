import { Asset } from "expo-asset";

const FILES: Record<string, number> = {
  icomoon: require("@/resources/icons/icomoon.woff2"),
  "CompactSans-Regular": require("@/resources/fonts/CompactSans-Regular.woff2"),
  "LabelSans-Bold": require("@/resources/fonts/LabelSans-Bold.woff2"),
  "LabelSans-Regular": require("@/resources/fonts/LabelSans-Regular.woff2"),
  "MagazineDisplay-BoldXCondensed": require("@/resources/fonts/MagazineDisplay-BoldXCondensed.woff2"),
  "MagazineDisplay-MediumCondensed": require("@/resources/fonts/MagazineDisplay-MediumCondensed.woff2"),
  "MagazineDisplay-Regular": require("@/resources/fonts/MagazineDisplay-Regular.woff2"),
  "MagazineDisplay-RegularItalic": require("@/resources/fonts/MagazineDisplay-RegularItalic.woff2"),
  "MagazineDisplay-Small": require("@/resources/fonts/MagazineDisplay-Small.woff2"),
  "MagazineQuote-Italic": require("@/resources/fonts/MagazineQuote-Italic.woff2"),
  "MagazineSans-Bold": require("@/resources/fonts/MagazineSans-Bold.woff2"),
  "MagazineSans-Heavy": require("@/resources/fonts/MagazineSans-Heavy.woff2"),
  "MagazineSans-Light": require("@/resources/fonts/MagazineSans-Light.woff2"),
  "MagazineSans-Regular": require("@/resources/fonts/MagazineSans-Regular.woff2"),
  "MagazineSerif-Regular": require("@/resources/fonts/MagazineSerif-Regular.woff2"),
  "MagazineSerif-SemiboldItalic": require("@/resources/fonts/MagazineSerif-SemiboldItalic.woff2"),
  "OpenSans-Bold": require("@/resources/fonts/OpenSans-Bold.woff2"),
  "OpenSans-Italic": require("@/resources/fonts/OpenSans-Italic.woff2"),
  "OpenSans-Regular": require("@/resources/fonts/OpenSans-Regular.woff2"),
  "SerifHeadline-Bold": require("@/resources/fonts/SerifHeadline-Bold.woff2"),
  "SerifText-Italic": require("@/resources/fonts/SerifText-Italic.woff2"),
  "SerifText-Regular": require("@/resources/fonts/SerifText-Regular.woff2"),
  "TextSans-Bold": require("@/resources/fonts/TextSans-Bold.woff2"),
  "TextSans-Medium": require("@/resources/fonts/TextSans-Medium.woff2"),
  "TextSans-Regular": require("@/resources/fonts/TextSans-Regular.woff2"),
  "TextSans-RegularItalic": require("@/resources/fonts/TextSans-RegularItalic.woff2"),
  "TextSans-Semibold": require("@/resources/fonts/TextSans-Semibold.woff2"),
  "TextSans-Thin": require("@/resources/fonts/TextSans-Thin.woff2"),
};

// These fallback fonts have about the width of ours, so text barely moves when a font loads.
const STAND_INS = `
@font-face { font-family: StandIn-Sans; src: local("Arial"), local("Liberation Sans"), local("Roboto"); }
@font-face { font-family: StandIn-SansBold; src: local("Arial Bold"), local("Liberation Sans Bold"), local("Roboto Bold"); }
@font-face { font-family: StandIn-Serif; src: local("Times New Roman"), local("Liberation Serif"), local("Noto Serif"); size-adjust: 109%; }
@font-face { font-family: StandIn-SerifBold; src: local("Times New Roman Bold"), local("Liberation Serif Bold"), local("Noto Serif Bold"); size-adjust: 102%; }
`;

const source = (file: number) => `url("${Asset.fromModule(file).uri}") format("woff2")`;

/** Adds the fonts. The browser fetches a font file when a text first needs it. */
export function registerFonts() {
  const { icomoon, ...texts } = FILES;
  const rules = Object.entries(texts).map(
    ([name, file]) =>
      `@font-face { font-family: "${name}"; src: ${source(file)}; font-display: swap; }`,
  );
  const sheet = document.createElement("style");
  sheet.textContent = STAND_INS + rules.join("\n");
  document.head.append(sheet);
  // Icons stay invisible until their font has loaded, because no fallback font has them. Safari would
  // not tell that the font of a rule is missing if any style changes while it is fetched.
  document.fonts?.add(new FontFace("icomoon", source(icomoon), { display: "block" }));
}
