/*
 * Starts the services from environment settings, with defaults for port and brand, and sets exit
 * code 1 when startup fails.
 */
import { readBrand } from "../config/settings.ts";
import { createServices } from "./server.ts";

const { PORT = "4100", BRAND = "vanta", HOST, DIST } = process.env;

async function start() {
  await createServices({ brand: readBrand(BRAND), port: Number(PORT), host: HOST, dist: DIST });
  console.log(`Services for ${BRAND} at http://localhost:${PORT}`);
}

start().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
