/** The reader's main subscription. */
export type Subscription = { urn: string; name: string };
