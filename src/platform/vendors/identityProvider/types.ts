export type Credentials = {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** Seconds since the epoch. */
  readonly expiresAt: number;
  /** In milliseconds. Renewals keep it: it tells one login from the next. */
  readonly loggedInAt: number;
};

/** There is no login any more: the provider has ended it, or nothing was stored. */
export class LoginOverError extends Error {}

/** The reader closed the login pages or pressed their cancel button. */
export class LoginCancelledError extends Error {}

export type LoginOutcome = "loggedIn" | "cancelled" | "failed";

/** The login pages could not lead back: the browser keeps nothing for the app. */
export class StorageBlockedError extends Error {}

export type LoginRequest = {
  readonly scope: string;
  /** What the publisher's login pages read beside the standard parameters. */
  readonly parameters: Readonly<Record<string, string>>;
};

export type IdentityProvider = {
  /** Shows the login pages and ends once the credentials are there; rejects when it came to none. */
  authorize(request: LoginRequest): Promise<void>;
  /**
   * The stored credentials, renewed when they have expired or when a server has refused their access
   * token. Rejects with a `LoginOverError` when nobody is logged in; any other failure decides
   * nothing, and while the provider gives no new ones the old ones stay.
   */
  getCredentials(refusedToken?: string): Promise<Credentials>;
  /** As they are, without asking the provider; rejects when the storage can't be read. */
  getStoredCredentials(): Promise<Credentials | undefined>;
  clearCredentials(): Promise<void>;
  /** Whether the stored login is still the one that this run of the app shows. */
  isLoginStored(): Promise<boolean>;
  /** Clears the credentials and tells the provider, without waiting for its response. */
  clearSession(): Promise<void>;
  /**
   * Where the login pages replace the app, the app starts anew afterwards: how the login ended that
   * this start comes back from. Elsewhere always nothing.
   */
  finishLogin(): Promise<LoginOutcome | undefined>;
};
