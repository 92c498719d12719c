import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";

export async function markets(_app: FastifyInstance, _context: ServiceContext) {}
