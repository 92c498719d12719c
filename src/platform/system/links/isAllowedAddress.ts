/** Only URLs with these schemes may be opened outside the app. */
const SCHEMES = new Set([
  "http",
  "https",
  "mailto",
  "tel",
  "sms",
  "geo",
  "maps",
  "itms-apps",
  "itms-appss",
  "market",
]);

export function isAllowedAddress(address: string): boolean {
  const scheme = /^\s*([a-z][a-z\d+.-]*):/i.exec(address)?.[1];
  return scheme !== undefined && SCHEMES.has(scheme.toLowerCase());
}
