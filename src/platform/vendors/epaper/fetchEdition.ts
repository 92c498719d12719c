import { fetchWithoutCookies } from "../../system/http";

/** A download fails after this many milliseconds without data. */
const LONGEST_SILENCE = 30_000;

/** Reads the response body and reports the progress per chunk, or 0 without a Content-Length. */
async function readBody(answer: Response, onChunk: (progress: number) => void): Promise<string> {
  const reader = answer.body?.getReader();
  if (!reader) return answer.text();
  const size = Number(answer.headers.get("content-length")) || Number.POSITIVE_INFINITY;
  const decoder = new TextDecoder();
  let text = "";
  let received = 0;
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    text += decoder.decode(part.value, { stream: true });
    received += part.value.length;
    // Download progress stays below 1 here, because 1 means that the print edition is already saved
    // on the device.
    onChunk(Math.min(received / size, 0.99));
  }
  return text + decoder.decode();
}

/** Every edition has its stories in these elements. An error text or a login page has none. */
const STORY = /<article[\s>]/i;

/** Downloads a print edition's HTML and reports the progress, from 0 to 1. The signal aborts it. */
export async function fetchEdition(
  address: string,
  accessToken: string,
  signal: AbortSignal,
  onProgress: (progress: number) => void,
): Promise<string> {
  const end = new AbortController();
  signal.addEventListener("abort", () => end.abort());
  let timer = setTimeout(() => end.abort(), LONGEST_SILENCE);
  const goOn = () => {
    clearTimeout(timer);
    timer = setTimeout(() => end.abort(), LONGEST_SILENCE);
  };
  try {
    const answer = await fetchWithoutCookies(address, {
      headers: accessToken ? { Authorization: `Bearer ${accessToken}` } : {},
      signal: end.signal,
    });
    if (!answer.ok) throw new Error(`The edition was refused with status ${answer.status}`);
    const page = await readBody(answer, (progress) => {
      goOn();
      onProgress(progress);
    });
    if (!STORY.test(page)) throw new Error("The response is not an edition");
    return page;
  } finally {
    clearTimeout(timer);
  }
}
