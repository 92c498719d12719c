/** A download that brings nothing for so many milliseconds has failed. */
const LONGEST_SILENCE = 30_000;

/** The edition's page, with the part that has arrived, up to 1, told on the way. The signal ends it. */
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
    const answer = await fetch(address, {
      headers: accessToken ? { Authorization: `Bearer ${accessToken}` } : {},
      signal: end.signal,
    });
    if (!answer.ok) throw new Error(`The edition was refused with status ${answer.status}`);
    const size = Number(answer.headers.get("content-length"));
    const reader = size ? answer.body?.getReader() : undefined;
    if (!reader) return await answer.text();

    const decoder = new TextDecoder();
    let text = "";
    let received = 0;
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      goOn();
      text += decoder.decode(part.value, { stream: true });
      received += part.value.length;
      // 1 says that the edition is stored, which it is not yet.
      onProgress(Math.min(received / size, 0.99));
    }
    return text + decoder.decode();
  } finally {
    clearTimeout(timer);
  }
}
