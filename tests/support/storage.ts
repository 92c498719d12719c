import type { Page } from "playwright-core";
import type { Opened } from "./harness";

/** Returns everything that the browser stores for the app as one string. */
export async function readStorage(page: Page): Promise<string> {
  const kept = await page.context().storageState({ indexedDB: true });
  return JSON.stringify(kept) + (await page.evaluate(() => JSON.stringify(sessionStorage)));
}

/**
 * Writes `text` under `key` in the app's key-value store, or reads the stored value if `text` is
 * omitted.
 */
export const storedText = (page: Page, key: string, text?: string): Promise<string> =>
  page.evaluate(
    (entry) =>
      new Promise<string>((resolve, reject) => {
        const opening = indexedDB.open("app");
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const transaction = opening.result.transaction("texts", "readwrite");
          const texts = transaction.objectStore("texts");
          const request = entry.text ? texts.put(entry.text, entry.key) : texts.get(entry.key);
          transaction.oncomplete = () => {
            opening.result.close();
            resolve(request.result);
          };
        };
      }),
    { key, text },
  );

/** Changes an entry of the key-value store while the app is closed, and returns the new value. */
export async function changeStored<Entry>(
  { page, origin }: Opened,
  key: string,
  change: (entry: Entry) => void,
): Promise<Entry> {
  await page.goto(`${origin}/settings.js`);
  const entry: Entry = JSON.parse(await storedText(page, key));
  change(entry);
  await storedText(page, key, JSON.stringify(entry));
  return entry;
}
