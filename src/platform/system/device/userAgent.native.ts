export const userAgentHeader = (name: string): Record<string, string> => ({ "User-Agent": name });
