export type Credentials = {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** Seconds since the epoch. */
  readonly expiresAt: number;
  /** In milliseconds. Renewals keep it: it tells one login from the next. */
  readonly loggedInAt: number;
};

export type LoginRequest = {
  readonly scope: string;
  /** What the publisher's login pages read beside the standard parameters. */
  readonly parameters: Readonly<Record<string, string>>;
};

export type IdentityProvider = {
  /** Shows the login pages and ends once the credentials are there; rejects when it came to none. */
  authorize(request: LoginRequest): Promise<void>;
  /** The stored credentials, renewed when they have expired; rejects when there are none. */
  getCredentials(): Promise<Credentials>;
  /** As they are, without asking the provider. */
  getStoredCredentials(): Promise<Credentials | undefined>;
  clearCredentials(): Promise<void>;
  /** Ends the session at the provider too. */
  clearSession(): Promise<void>;
  /**
   * Where the login pages replace the app, the app starts anew afterwards: how the login ended that
   * this start comes back from. Elsewhere always nothing.
   */
  finishLogin(): Promise<"loggedIn" | "refused" | undefined>;
};
