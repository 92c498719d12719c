/** A reader's account and the data that the services store for it. */
export class Reader {
  private held = new Map<string, unknown>();

  constructor(
    readonly id: number,
    readonly firstName: string,
    readonly lastName: string,
    readonly email: string,
    readonly password: string,
    readonly subscribed: boolean,
  ) {}

  get urn() {
    return `urn:user:${this.id}`;
  }

  /** The id of the subscription offer that is shown to a reader without a subscription. */
  get campaignId() {
    return this.subscribed ? undefined : "winter-2026";
  }

  /** Returns the reader's data stored under `name`, and creates it on first use. */
  keep<T>(name: string, create: () => T): T {
    if (!this.held.has(name)) this.held.set(name, create());
    return this.held.get(name) as T;
  }

  forget() {
    this.held.clear();
  }
}

export const createReaders = () => [
  new Reader(1001, "Noor", "Lambrecht", "noor@example.org", "haven-1001", true),
  new Reader(1002, "Louis", "Marchal", "louis@example.org", "jardin-1002", false),
];
