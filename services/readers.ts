/** A reader with an account, and what the services hold for them. */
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

  /** The offer that a reader without subscription gets to see. */
  get campaignId() {
    return this.subscribed ? undefined : "winter-2026";
  }

  /** The reader's own copy of something, made at first use: `reader.keep("watchlist", () => [])`. */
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
