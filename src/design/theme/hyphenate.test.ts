import { hyphenate } from "./hyphenate";

test.each([
  ["De architectuurtentoonstelling in Gent", "De architec-tuur-ten-toonstel-ling in Gent"],
  ["Aansprakelijkheidsverzekeraar.", "Aanspra-ke-lijkheids-ver-zekeraar."],
  ["La désindustrialisation", "La désin-dustriali-sa-tion"],
  ["Een gewone koersstijging", "Een gewone koersstijging"],
  ["klantendienstvanvanta@example.org", "klantendienstvanvanta@example.org"],
])("%s", (text, expected) => {
  expect(hyphenate(text).replaceAll("\u00ad", "-")).toBe(expected);
});
