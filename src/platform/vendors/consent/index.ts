import { connectTabs } from "../../browser/tabs";
import { keyValueStore } from "../../storage/keyValueStore";
import { serviceValue } from "../../system/buildConfig";
import { device } from "../../system/device";
import { createListeners } from "../../system/listeners";
import { request } from "../request";
import { type Choices, choose, PURPOSES, type Purpose } from "./notice";

const KEY = "consent";

type Enabled = { enabled: boolean };
export type ConsentStatus = {
  purposes: Record<string, Enabled>;
  vendors: Record<string, Enabled>;
  /** The consent string for advertisers; it is "" until the reader has decided. */
  consent_string: string;
};

let settings = { apiKey: "", noticeId: "" };
/** The reader's consent choices, which are undefined until the consent dialog has been answered. */
let choices: Choices | undefined;
let isDialogOpen = false;
let closeDialog: (() => void) | undefined;

/** The cached consent status. The same object is returned until the consent changes. */
let status: ConsentStatus | undefined;

const changeListeners = createListeners();
const statusListeners = createListeners();
const dialogListeners = createListeners();

function showDialog(isOpen: boolean): void {
  isDialogOpen = isOpen;
  dialogListeners.tell();
}

function describeChoices(): ConsentStatus {
  const chosen = choices ?? choose(false);
  const purposes = Object.keys(PURPOSES) as Purpose[];
  const vendors = purposes.flatMap((purpose) =>
    PURPOSES[purpose].map((vendor) => [vendor, { enabled: chosen[purpose] }] as const),
  );
  return {
    purposes: Object.fromEntries(
      purposes.map((purpose) => [purpose, { enabled: chosen[purpose] }]),
    ),
    vendors: Object.fromEntries(vendors),
    consent_string: choices
      ? purposes.map((purpose) => `${purpose}=${chosen[purpose] ? 1 : 0}`).join(".")
      : "",
  };
}

function updateStatus(): void {
  status = describeChoices();
  statusListeners.tell();
}

const tabs = connectTabs(KEY);
/** The reader's consent decision as this browser tab last read it from storage or wrote it. */
let storedText: string | undefined;

/** Loads the stored consent decision and returns whether it has changed. */
async function readChoices(): Promise<boolean> {
  const text = await keyValueStore.get(KEY);
  if (!text || text === storedText) return false;
  storedText = text;
  choices = { ...choose(false), ...JSON.parse(text) };
  return true;
}

async function storeChoices(chosen: Choices): Promise<void> {
  const text = JSON.stringify(chosen);
  await keyValueStore.set(KEY, text);
  storedText = text;
  tabs.tell();
}

function announceDecision(): void {
  updateStatus();
  consent.dialog.close();
  changeListeners.tell();
}

let ready: Promise<void> | undefined;

/**
 * Manages the reader's privacy consent for each third-party vendor, and the dialog that asks for
 * it.
 */
export const consent = {
  initialise(apiKey: string, noticeId: string): void {
    settings = { apiKey, noticeId };
    ready = readChoices()
      .catch(() => undefined)
      .then(updateStatus);
    tabs.listen(async () => {
      if (await readChoices().catch(() => false)) announceDecision();
    });
  },

  /** Resolves once the reader's consent decision has been loaded from storage. */
  async onReady(): Promise<void> {
    await ready;
  },

  async getCurrentUserStatus(): Promise<ConsentStatus> {
    await ready;
    return describeChoices();
  },

  /** A subscribable consent status, which is undefined until the stored decision has loaded. */
  status: {
    subscribe: statusListeners.add,
    get: (): ConsentStatus | undefined => status,
  },

  onChange: changeListeners.add,

  /** Opens the consent dialog if the reader has not decided yet. */
  async setupUI(): Promise<void> {
    await ready;
    if (!choices) showDialog(true);
  },

  /**
   * Reopens the consent dialog so that the reader can change their choices; resolves when it
   * closes.
   */
  showPreferences: (): Promise<void> =>
    new Promise((resolve) => {
      closeDialog = resolve;
      showDialog(true);
    }),

  /** The interface that the consent dialog component uses. */
  dialog: {
    subscribe: dialogListeners.add,
    isOpen: (): boolean => isDialogOpen,
    getChoices: (): Choices => choices ?? choose(false),
    hasDecided: (): boolean => choices !== undefined,

    close(): void {
      showDialog(false);
      closeDialog?.();
      closeDialog = undefined;
    },

    async decide(chosen: Choices): Promise<void> {
      // The consent decision is saved before anything else, because the reader may close the app at
      // once. If saving fails, the consent dialog appears again at the next start.
      const kept = storeChoices(chosen).catch(() => undefined);
      choices = chosen;
      announceDecision();
      await kept;
      // This request records proof of consent for the publisher. The reader's consent decision
      // applies even if the request fails.
      await request(`${serviceValue("consentUrl")}/decisions`, {
        method: "POST",
        json: { ...settings, device: device.uniqueId, choices: chosen },
      }).catch(() => undefined);
    },
  },
};
