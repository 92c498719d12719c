import Constants from "expo-constants";

export const readUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? "";

export const userAgentHeader = (name: string): Record<string, string> => ({ "User-Agent": name });
