import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Brand } from "../config/settings.ts";
import type { Control } from "./control.ts";
import type { Reader } from "./readers.ts";
import type { Token } from "./tokens.ts";

export type { Brand };

/**
 * The helpers that the local services' endpoints share: they give the brand, identify who sent a
 * request, and expose the options that tests have set.
 */
export interface ServiceContext {
  brand: Brand;
  /** The brand's URN: "urn:agencygroup:vanta" or "urn:agencygroup:lumeo". */
  agencyGroup: string;
  /** Returns the origin that the request was sent to, without a trailing slash. */
  originOf(request: FastifyRequest): string;
  /** Returns the logged-in reader, and throws a 401 error without a valid reader token. */
  readerOf(request: FastifyRequest): Reader;
  /**
   * Returns the logged-in reader, or undefined when the request comes from an anonymous visitor.
   */
  visitorOf(request: FastifyRequest): Reader | undefined;
  /** Returns whether the reader has a subscription. A test can override the result. */
  isSubscribed(reader?: Reader): boolean;
  /** Returns true for a token that was issued before a test revoked all logins. */
  isRevoked(token: Token): boolean;
  readers: readonly Reader[];
  control: Control;
}

export type Area = (app: FastifyInstance, context: ServiceContext) => Promise<void>;
