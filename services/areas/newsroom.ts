import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";

export async function newsroom(_app: FastifyInstance, _context: ServiceContext) {}
