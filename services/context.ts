import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Brand } from "../config/settings.ts";
import type { Control } from "./control.ts";
import type { Reader } from "./readers.ts";
import type { Token } from "./tokens.ts";

export type { Brand };

/** What every area of the services gets: the brand, who is asking, and what a test has ordered. */
export interface ServiceContext {
  brand: Brand;
  /** "urn:agencygroup:vanta" or "urn:agencygroup:lumeo" */
  agencyGroup: string;
  /** The address the caller reached us at, without a slash at the end. */
  originOf(request: FastifyRequest): string;
  /** The logged-in reader. Answers 401 when the request carries no valid reader token. */
  readerOf(request: FastifyRequest): Reader;
  /** The logged-in reader, or nothing for a visitor with a client token. */
  visitorOf(request: FastifyRequest): Reader | undefined;
  /** Whether it is a reader who pays, unless a test says otherwise. */
  isSubscribed(reader?: Reader): boolean;
  /** A token given out before a test ended all logins opens nothing any more. */
  isRevoked(token: Token): boolean;
  readers: readonly Reader[];
  control: Control;
}

export type Area = (app: FastifyInstance, context: ServiceContext) => Promise<void>;
