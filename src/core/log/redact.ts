type ErrorSummary = {
  readonly message: string;
  readonly code?: string;
  readonly status?: number;
};

const HIDDEN = "…";
/** Properties with these names are never logged. The comparison ignores case, "_" and "-". */
const SECRET_NAMES = new Set([
  "accesstoken",
  "refreshtoken",
  "idtoken",
  "clientsecret",
  "authorization",
  "cookie",
  "setcookie",
  "password",
]);
/** Matches secret properties inside a string: a form, a URL, JSON text or a header line. */
const NAMED_SECRETS =
  /((?:access|refresh|id)[_-]?token|client[_-]?secret|authorization|cookie|password)([\\"']*\s*[:=]\s*[\\"']*)(?:bearer\s+)?[^\s\\"'&,;}]+/gi;
/** A cookie header is redacted entirely, because any cookie may hold a login. */
const COOKIES = /(cookie\\*["']?\s*:\s*\\*["']?)[^\r\n\\"']+/gi;
const BEARER = /\bbearer\s+[^\s\\"',;}]+/gi;

const heldSecrets = new Set<string>();

/**
 * Registers an access token and its refresh token as secrets, so that later log records redact
 * them.
 */
export function hideToken(token: { accessToken: string; refreshToken?: string }): void {
  for (const secret of [token.accessToken, token.refreshToken]) {
    if (secret) heldSecrets.add(secret);
  }
}

export function redactText(text: string): string {
  let clean = text;
  for (const secret of heldSecrets) clean = clean.replaceAll(secret, HIDDEN);
  return clean
    .replace(COOKIES, `$1${HIDDEN}`)
    .replace(NAMED_SECRETS, `$1$2${HIDDEN}`)
    .replace(BEARER, `Bearer ${HIDDEN}`);
}

/** Summarises an error for the log, without the headers or body of its request. */
export function summariseError(error: unknown): ErrorSummary {
  if (typeof error !== "object" || error === null) return { message: redactText(String(error)) };
  const { message, code, response } = error as {
    message?: unknown;
    code?: unknown;
    response?: { status?: number };
  };
  return {
    message: redactText(String(message ?? error)),
    code: code === undefined ? undefined : String(code),
    status: response?.status,
  };
}

/** Returns a copy that is safe to log: errors are summarised and secrets removed at any depth. */
export function redact(value: unknown, above: readonly object[] = []): unknown {
  if (typeof value === "string") return redactText(value);
  if (typeof value === "bigint") return String(value);
  if (typeof value !== "object" || value === null) return value;
  if (value instanceof Error) return summariseError(value);
  if (value instanceof Date) return value;
  if (above.includes(value)) return undefined;
  const path = [...above, value];
  if (Array.isArray(value)) return value.map((item) => redact(item, path));
  const entries = Object.entries(value).filter(
    ([name]) => !SECRET_NAMES.has(name.toLowerCase().replace(/[_-]/g, "")),
  );
  return Object.fromEntries(entries.map(([name, member]) => [name, redact(member, path)]));
}
