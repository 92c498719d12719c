import { keyValueStore } from "../../storage/keyValueStore";
import { buildValue } from "../../system/buildConfig";
import { createListeners } from "../../system/listeners";
import { fetchEdition } from "./fetchEdition";

const INDEX = "epaper";
const DAY = 24 * 60 * 60 * 1000;

export enum EventStatus {
  FAILED = "failed",
  DOWNLOADED = "downloaded",
}

/**
 * A print edition's download progress, which is missing if none of the edition is on the device.
 */
type Progress = { publicationId: number; progress?: number };
type Status = { publicationId: number; status: EventStatus };
type Registration = { remove(): void };

/** The print edition that is open in the viewer; `html` is missing while it downloads. */
type OpenEdition = { html?: string };

let accessToken = "";
let language = "nl";
let hasTwoPages = false;
let fontSizes: readonly number[] = [];
let opened: OpenEdition | undefined;

const progressListeners = createListeners<[Progress]>();
const statusListeners = createListeners<[Status]>();
const readerListeners = createListeners();

/** Maps the key of each downloaded print edition to the time at which it was stored. */
type Index = Record<string, number>;

const keyOf = (packageId: number, publicationId: number) => `epaper/${packageId}/${publicationId}`;
const parseIndex = (text = "{}"): Index => JSON.parse(text);
const readIndex = async () => parseIndex(await keyValueStore.get(INDEX));
const changeIndex = (change: (index: Index) => Index) =>
  keyValueStore.update(INDEX, (text) => JSON.stringify(change(parseIndex(text))));

async function removeWhere(isOld: (storedAt: number) => boolean): Promise<void> {
  for (const [old, storedAt] of Object.entries(await readIndex())) {
    if (!isOld(storedAt)) continue;
    await keyValueStore.remove(old);
    await changeIndex(({ [old]: _, ...others }) => others);
    progressListeners.tell({ publicationId: Number(old.split("/").at(-1)) });
  }
}

/** The running downloads of print editions by key, so that no edition is downloaded twice. */
const downloads = new Map<string, Promise<string>>();
/** This controller aborts all running downloads of print editions. */
let downloadsEnd = new AbortController();

async function download(key: string, publicationId: number): Promise<string> {
  const { signal } = downloadsEnd;
  const report = (progress?: number) => progressListeners.tell({ publicationId, progress });
  try {
    const address = `${buildValue("TWIPE_BASE_URL")}/publications/${publicationId}`;
    const html = await fetchEdition(address, accessToken, signal, report);
    const isStored = await store(key, html);
    if (isStored) report(1);
    const status = isStored ? EventStatus.DOWNLOADED : EventStatus.FAILED;
    statusListeners.tell({ publicationId, status });
    return html;
  } catch (error) {
    if (signal.aborted) report();
    else statusListeners.tell({ publicationId, status: EventStatus.FAILED });
    throw error;
  } finally {
    downloads.delete(key);
  }
}

/**
 * Stores an edition and returns whether that worked. If storage is full, the edition still opens
 * but is not kept.
 */
async function store(key: string, html: string): Promise<boolean> {
  try {
    await keyValueStore.set(key, html);
    await changeIndex((index) => ({ ...index, [key]: Date.now() }));
    return true;
  } catch {
    return false;
  }
}

function getDownload(packageId: number, publicationId: number): Promise<string> {
  const key = keyOf(packageId, publicationId);
  const running = downloads.get(key) ?? download(key, publicationId);
  downloads.set(key, running);
  return running;
}

/**
 * The number of mounted viewers. There is none after the reader has left the newspaper's screen, and
 * an edition that is ready only then does not open.
 */
let viewers = 0;

function show(edition: OpenEdition | undefined): void {
  opened = viewers ? edition : undefined;
  readerListeners.tell();
}

/** Stores the printed newspaper on the device and shows it over its screen. */
export const epaper = {
  setLanguageCode(code: string): void {
    language = code.slice(0, 2);
  },
  setArticleFontSizesIOS(...sizes: [small: number, medium: number, large: number]): void {
    fontSizes = sizes;
  },
  setTwoPagesEnabled(enabled: boolean): void {
    hasTwoPages = enabled;
  },
  setAccessToken(token: string): void {
    accessToken = token;
  },
  /** Removes print editions that were stored more than `days` days ago. */
  setDaysToArchive: (days: number): Promise<void> =>
    removeWhere((storedAt) => Date.now() - storedAt > days * DAY),
  /** Closes the open edition, aborts all downloads and removes every stored edition. */
  async removeAll(): Promise<void> {
    show(undefined);
    downloadsEnd.abort();
    downloadsEnd = new AbortController();
    // Waits for running downloads first, so that none stores its edition after all editions are
    // removed.
    await Promise.allSettled(downloads.values());
    await removeWhere(() => true);
  },

  isPublicationDownloaded: async (packageId: number, publicationId: number): Promise<boolean> =>
    Object.hasOwn(await readIndex().catch(() => ({})), keyOf(packageId, publicationId)),

  /** Starts downloading a print edition in the background and reports the progress to listeners. */
  downloadPublication(packageId: number, publicationId: number): void {
    getDownload(packageId, publicationId).catch(() => undefined);
  },

  /**
   * Opens the print edition viewer immediately, and closes it again if the edition's download
   * fails.
   */
  async openPublication(packageId: number, publicationId: number): Promise<void> {
    // On a full disk, browsers may not even read what is stored.
    const stored = keyValueStore.get(keyOf(packageId, publicationId)).catch(() => undefined);
    const edition = { html: await stored };
    show(edition);
    if (edition.html) return;
    const replace = (next?: OpenEdition) => opened === edition && show(next);
    getDownload(packageId, publicationId).then(
      (html) => replace({ html }),
      () => replace(),
    );
  },

  addDownloadProgressListener: (listener: (event: Progress) => void): Registration => ({
    remove: progressListeners.add(listener),
  }),
  addDownloadPublicationListener: (listener: (event: Status) => void): Registration => ({
    remove: statusListeners.add(listener),
  }),
  removeReplicaEventListener: (registration: Registration): void => registration.remove(),

  /**
   * The interface through which the `EditionReader` component shows and closes the open print
   * edition.
   */
  reader: {
    subscribe(listener: () => void): () => void {
      const stop = readerListeners.add(listener);
      viewers++;
      return () => {
        stop();
        viewers--;
        if (!viewers) opened = undefined;
      };
    },
    getOpened: (): OpenEdition | undefined => opened,
    getLook: () => ({ language, hasTwoPages, fontSize: fontSizes[1] }),
    close: (): void => show(undefined),
  },
};
