type Loader = { __loadBundleAsync?: (address: string) => Promise<void> };

/**
 * Lets a retry fetch a lazy script again after a web page has arrived in its place, as from a Wi-Fi
 * login or during maintenance. The bundler asks for a script only while its modules are missing,
 * but Expo's loader never requests an address again once any response has arrived. A later attempt
 * therefore gets an address of its own.
 */
export function refetchBrokenScripts(): void {
  const loader = globalThis as Loader;
  const load = loader.__loadBundleAsync;
  if (!load) return;
  const arrivals = new Map<string, number>();
  loader.__loadBundleAsync = async (address) => {
    const attempt = arrivals.get(address) ?? 0;
    await load(attempt ? `${address}?attempt=${attempt}` : address);
    arrivals.set(address, attempt + 1);
  };
}
