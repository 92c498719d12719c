/** Milliseconds that a reader waits for the answer of an ad server. */
const PATIENCE = 3000;

/** The film that plays before a video. */
export type Preroll = {
  readonly address: string;
  /** To be called when it starts. */
  readonly impressions: readonly string[];
};

const ENTITIES: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', apos: "'" };

/** The texts of all elements of that name in a VAST answer. */
const textsOf = (name: string, answer: string) =>
  [...answer.matchAll(new RegExp(`<${name}\\b[^>]*>([\\s\\S]*?)</${name}>`, "g"))].map(([, text]) =>
    text
      .replace(/<!\[CDATA\[([\s\S]*?)\]\]>/g, "$1")
      .replace(/&(\w+);/g, (whole, entity) => ENTITIES[entity] ?? whole)
      .trim(),
  );

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The ad that an ad server's VAST answer holds, if any. */
function readPreroll(answer: string): Preroll | undefined {
  const address = textsOf("MediaFile", answer).find(isWebAddress);
  return address
    ? { address, impressions: textsOf("Impression", answer).filter(isWebAddress) }
    : undefined;
}

/** A video never waits long for its ad, nor fails with it. */
export async function fetchPreroll(tag: string, readerId: string): Promise<Preroll | undefined> {
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), PATIENCE);
  try {
    const address = `${tag}&ppid=${encodeURIComponent(readerId)}`;
    const answer = await fetch(address, { signal: end.signal });
    return answer.ok ? readPreroll(await answer.text()) : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

export function countImpressions({ impressions }: Preroll): void {
  for (const address of impressions) fetch(address, { mode: "no-cors" }).catch(() => undefined);
}
