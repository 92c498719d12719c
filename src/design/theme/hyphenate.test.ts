const DUTCH = [
  "Financierings-voor-behoud voor een vast-goed-bedrijf",
  "De belasting-aangifte na een dividend-uitkering en prijs-afspraken",
  "De toezicht-houder van de obligatie-markt en twee toezichters",
  "Management-vennootschappen",
  "Wereld-aandelen, champignon-afval en maandelijkse belastingen",
  // These words get no hyphen, because a rule that finds the right place would often be wrong.
  "Marketingstrategie voor de kilowattuur in noordoostelijk Vlaanderen",
  "Een gewone koersstijging",
  "klantendienstvanvanta@example.org",
];
const FRENCH = ["Les inves-tisseurs et l'élec-tricité", "Dix kilo-wattheures à l'entrée"];

test.each([
  ...DUTCH.map((text) => [true, text] as const),
  ...FRENCH.map((text) => [false, text] as const),
])("hyphens of large text: Dutch %s, %s", (isDutch, text) => {
  jest.resetModules();
  jest.doMock("@/core/config/buildConfig", () => ({ isVanta: () => isDutch }));
  jest.doMock("@/platform/system/device", () => ({ device: { fontScale: 1.6 } }));
  const { hyphenate }: typeof import("./hyphenate") = require("./hyphenate");
  expect(hyphenate(text.replaceAll("-", "")).replaceAll("\u00ad", "-")).toBe(text);
});
