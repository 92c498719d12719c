/*
 * Plays the login server for the app. A valid request to the authorize page shows a login form;
 * posting it redirects back with a short-lived code, which the token endpoint exchanges for an
 * access token and a refresh token. What a later step must compare travels inside the issued
 * tokens, so the only state kept here is the set of codes already exchanged. Separate routes issue
 * client tokens, describe the logged-in reader and redirect after a logout.
 */
import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyReply } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord } from "../input.ts";
import type { Reader } from "../readers.ts";
import { issueToken, readToken } from "../tokens.ts";
import { loginPage } from "./loginPage.ts";

/**
 * Lifetimes are in seconds, the unit of "expires_in". The refresh lifetime is 90 days.
 */
const CODE_LIFETIME = 60;
const REFRESH_LIFETIME = 90 * 24 * 3600;
const TOKEN_LIFETIME = 3600;
/** A login or logout may redirect only to a local page or to this URL scheme of the app. */
const APP_SCHEME = /^[a-z][a-z0-9+.-]*\.auth0:\/\//i;

type Form = Record<string, string | undefined>;

/** Registers the identity provider (authorisation code with PKCE) and the app's token endpoint. */
export async function identity(app: FastifyInstance, context: ServiceContext) {
  const { brand, control, originOf, readers } = context;
  // Codes that were exchanged once. The token endpoint refuses them from then on, even before they
  // expire.
  const usedCodes = new Set<string>();

  app.post("/api/oktaproxy/oauth/token", async (request, reply) => {
    const form = readForm(request.body);
    if (form.grant_type !== "client_credentials") return refuse(reply, "unsupported_grant_type");
    if (!form.client_id || !form.client_secret) return refuse(reply, "invalid_client", 401);
    if (!form.audience) return refuse(reply, "invalid_request");
    // The same value sets the token's real lifetime and "expires_in", so the app's idea of the
    // expiry stays correct when a test shortens it.
    const lifetime = control.option("tokenLifetime", TOKEN_LIFETIME);
    return {
      access_token: issueToken({ kind: "client" }, lifetime),
      token_type: "Bearer",
      expires_in: lifetime,
    };
  });

  app.get<{ Querystring: Form }>("/authorize", async (request, reply) => {
    checkAuthorization(request.query, originOf(request));
    return sendPage(reply, loginPage({ brand, readers, query: request.query }));
  });

  app.post<{ Querystring: Form }>("/authorize", async (request, reply) => {
    const { query } = request;
    // The form is posted with the login request's query, which is checked again because nothing
    // links this request to the page shown before.
    const redirectUri = checkAuthorization(query, originOf(request));
    const form = readForm(request.body);
    if (form.action === "cancel") {
      const description = "The reader cancelled the login";
      return reply.redirect(
        returnAddress(redirectUri, {
          error: "access_denied",
          error_description: description,
          state: query.state,
        }),
        303,
      );
    }
    // Only the typed address is trimmed and lower-cased, so the readers' addresses must be in
    // lower case to match. The password is compared exactly.
    const email = form.email?.trim().toLowerCase();
    const reader = readers.find((each) => each.email === email && each.password === form.password);
    if (!reader)
      return sendPage(
        reply.code(401),
        loginPage({ brand, readers, query, email: form.email, refused: true }),
      );
    // The code carries the client, redirect address and challenge, so the token endpoint can
    // compare them without looking up the login.
    const code = issueToken(
      {
        kind: "code",
        readerId: reader.id,
        clientId: query.client_id,
        redirectUri,
        challenge: query.code_challenge,
      },
      CODE_LIFETIME,
    );
    // Status 303 makes the browser follow with a GET instead of posting the password form again.
    return reply.redirect(returnAddress(redirectUri, { code, state: query.state }), 303);
  });

  app.post("/oauth/token", async (request, reply) => {
    const form = readForm(request.body);
    const grant = form.grant_type;
    if (grant !== "authorization_code" && grant !== "refresh_token")
      return refuse(reply, "unsupported_grant_type");
    const value = (grant === "refresh_token" ? form.refresh_token : form.code) ?? "";
    const token = readToken(value);
    // A client token has no readerId, so it finds no reader and is refused below.
    const reader = readers.find((each) => each.id === token?.readerId);
    if (!token || !reader || token.clientId !== form.client_id)
      return refuse(reply, "invalid_grant", 403);
    // The kind is checked in both branches, so that an access token can't pass as a code or as a
    // refresh token.
    if (grant === "authorization_code") {
      const fits =
        token.kind === "code" &&
        !usedCodes.has(value) &&
        token.redirectUri === form.redirect_uri &&
        token.challenge === challengeOf(form.code_verifier ?? "");
      if (!fits) return refuse(reply, "invalid_grant", 403);
      // Recorded only after all checks passed, so an attempt with a wrong verifier doesn't use up
      // the code. No await lies between the check and this line, so two simultaneous requests
      // can't both succeed.
      usedCodes.add(value);
    } else if (token.kind !== "refresh" || context.isRevoked(token))
      return refuse(reply, "invalid_grant", 403);
    return answerTokens(reader, token.clientId);
  });

  // Every answer includes a new refresh token with a full 90 days. The client id goes into it
  // because the next refresh compares it with the form's "client_id".
  function answerTokens(reader: Reader, clientId?: string) {
    const lifetime = control.option("tokenLifetime", TOKEN_LIFETIME);
    const content = { readerId: reader.id, clientId };
    return {
      access_token: issueToken({ kind: "reader", ...content }, lifetime),
      refresh_token: issueToken({ kind: "refresh", ...content }, REFRESH_LIFETIME),
      token_type: "Bearer",
      expires_in: lifetime,
      scope: "openid profile email offline_access",
    };
  }

  app.get("/userinfo", async (request) => {
    const { urn, email, firstName, lastName } = context.readerOf(request);
    return { sub: urn, email, given_name: firstName, family_name: lastName };
  });

  app.get<{ Querystring: Form }>("/v2/logout", async (request, reply) =>
    reply.redirect(checkReturn(request.query.returnTo, "returnTo", originOf(request)), 302),
  );
}

/**
 * Validates a login request and returns its redirect URL. An invalid request throws a 400 error and
 * is not redirected.
 */
function checkAuthorization(query: Form, origin: string): string {
  if (!query.client_id) throw new HttpError(400, '"client_id" is missing');
  if (query.response_type !== "code") throw new HttpError(400, '"response_type" must be "code"');
  // Only S256 is accepted, because challengeOf computes nothing else to compare with.
  if (query.code_challenge_method !== "S256" || !query.code_challenge)
    throw new HttpError(400, 'A "code_challenge" with the method "S256" is needed');
  if (!query.state) throw new HttpError(400, '"state" is missing');
  return checkReturn(query.redirect_uri, "redirect_uri", origin);
}

/**
 * Returns the address exactly as it was given. The token endpoint compares "redirect_uri" as text,
 * and a URL object could add a slash that the app didn't send.
 */
function checkReturn(address: string | undefined, name: string, origin: string): string {
  if (!address || !URL.canParse(address)) throw new HttpError(400, `"${name}" is no address`);
  const { protocol, hostname } = new URL(address);
  // Host names are compared without their ports, so a page on another port of the same host is
  // accepted.
  const isLocal =
    /^https?:$/.test(protocol) &&
    (hostname === new URL(origin).hostname ||
      hostname === "localhost" ||
      hostname === "127.0.0.1" ||
      hostname.endsWith(".localhost"));
  if (!isLocal && !APP_SCHEME.test(address))
    throw new HttpError(400, `"${name}" is not one of this app's addresses`);
  return address;
}

/**
 * Keeps the parameters that the address already has: "/done?a=1" becomes
 * "/done?a=1&code=x&state=s". Undefined values are skipped, as they would otherwise appear as the
 * text "undefined".
 */
function returnAddress(address: string, values: Form): string {
  const url = new URL(address);
  for (const [name, value] of Object.entries(values))
    if (value !== undefined) url.searchParams.set(name, value);
  return url.href;
}

/**
 * Fields that aren't strings are dropped, so an array or a number counts as a missing field.
 */
function readForm(body: unknown): Form {
  if (!isRecord(body)) throw new HttpError(400, "The form is missing");
  return Object.fromEntries(
    Object.entries(body).filter((entry): entry is [string, string] => typeof entry[1] === "string"),
  );
}

/**
 * The PKCE transformation of the verifier: its SHA-256 hash in base64url without padding, 43
 * characters long. The app sent the same value as "code_challenge" when the login began.
 */
const challengeOf = (verifier: string) => createHash("sha256").update(verifier).digest("base64url");

const refuse = (reply: FastifyReply, error: string, status = 400) =>
  reply.code(status).send({ error });

/**
 * Leaves the status alone, so the caller can set 401 first. The headers keep the login page out of
 * caches and frames.
 */
const sendPage = (reply: FastifyReply, page: string) =>
  reply
    .type("text/html; charset=utf-8")
    .headers({ "cache-control": "no-store", "x-frame-options": "DENY" })
    .send(page);
