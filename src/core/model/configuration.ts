/** A company whose employees read through its own agreement with the publisher. */
export type KeyAccount = {
  companyName?: string;
  agencies?: string[];
  logo?: string;
  intranetUrl?: string;
  tabs?: unknown;
};

export type CarouselNode = { section?: string; node?: string };

/** What the server decides about the app; fields that it did not send are absent. */
export type Configuration = {
  keyAccounts?: KeyAccount[];
  apiVersion?: number;
  /** When the server's translations last changed. */
  labelsLastUpdated?: string;
  aboUrl?: string;
  showAboWebview?: boolean;
  carouselNodes?: CarouselNode[];
  admantxRules?: unknown[];
};
