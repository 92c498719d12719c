export const readUserAgent = async (): Promise<string> => navigator.userAgent;

/**
 * Adds nothing in a browser, which names itself. Some browsers would send the header, and other
 * origins then refuse the request.
 */
export const userAgentHeader = (_name: string): Record<string, string> => ({});
