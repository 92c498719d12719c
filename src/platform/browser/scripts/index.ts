/** A server that has not answered after this many milliseconds could not load the page either. */
const LONGEST_WAIT = 5000;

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
