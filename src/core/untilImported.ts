/** The delay in milliseconds before a failed import is retried. */
const PAUSE = 2000;

/** Imports lazy code, and retries until it succeeds, as after a lost network. */
export async function untilImported<Code>(load: () => Promise<Code>): Promise<Code> {
  for (;;) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}
