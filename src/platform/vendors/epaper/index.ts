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

/** Without a part that has arrived, nothing of the edition is here any more. */
type Progress = { publicationId: number; progress?: number };
type Status = { publicationId: number; status: EventStatus };
type Registration = { remove(): void };

/** What the reader over the app shows; without a page it is on its way. */
type OpenEdition = { html?: string };

let accessToken = "";
let language = "nl";
let hasTwoPages = false;
let fontSizes: readonly number[] = [];
let opened: OpenEdition | undefined;

const progressListeners = createListeners<[Progress]>();
const statusListeners = createListeners<[Status]>();
const readerListeners = createListeners();

/** Key of a stored edition to the time at which it was stored. */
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

/** The running downloads: asking for one twice does not start it twice. */
const downloads = new Map<string, Promise<string>>();
/** Calls them off, all together. */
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

/** What a full device can't keep can still be read now. */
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

function show(edition: OpenEdition | undefined): void {
  opened = edition;
  readerListeners.tell();
}

/** Stores the printed newspaper on the device and shows it over the app. */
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
  /** Older editions leave the device. */
  setDaysToArchive: (days: number): Promise<void> =>
    removeWhere((storedAt) => Date.now() - storedAt > days * DAY),
  /** The open edition and those on their way too. */
  async removeAll(): Promise<void> {
    show(undefined);
    downloadsEnd.abort();
    downloadsEnd = new AbortController();
    // One that is being stored already can only be removed afterwards.
    await Promise.allSettled(downloads.values());
    await removeWhere(() => true);
  },

  isPublicationDownloaded: async (packageId: number, publicationId: number): Promise<boolean> =>
    Object.hasOwn(await readIndex(), keyOf(packageId, publicationId)),

  /** Goes on by itself; the listeners hear how. */
  downloadPublication(packageId: number, publicationId: number): void {
    getDownload(packageId, publicationId).catch(() => undefined);
  },

  /** Opens the reader at once. One that waits for its edition closes again when that fails. */
  async openPublication(packageId: number, publicationId: number): Promise<void> {
    const edition = { html: await keyValueStore.get(keyOf(packageId, publicationId)) };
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

  /** For the reader itself. */
  reader: {
    subscribe: readerListeners.add,
    getOpened: (): OpenEdition | undefined => opened,
    getLook: () => ({ language, hasTwoPages, fontSize: fontSizes[1] }),
    close: (): void => show(undefined),
  },
};
