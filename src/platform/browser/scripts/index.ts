/** A server that has not answered after this many milliseconds could not load the page either. */
const LONGEST_WAIT = 5000;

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

/**
 * Loads the page anew at the same address, if the server answers, and returns whether it does. After
 * a release, the server may lack the scripts that an open page still asks for.
 */
export async function reloadPage(): Promise<boolean> {
  try {
    const signal = AbortSignal.timeout?.(LONGEST_WAIT);
    const { status } = await fetch(location.href, { method: "HEAD", cache: "no-store", signal });
    if (status >= 500 || status === 429) return false;
  } catch {
    return false;
  }
  location.reload();
  return true;
}
