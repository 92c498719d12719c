import { createServices } from "./server.ts";

const { PORT = "4100", BRAND = "vanta", DIST } = process.env;

async function start() {
  if (BRAND !== "vanta" && BRAND !== "lumeo") throw new Error('BRAND is "vanta" or "lumeo"');
  await createServices({ brand: BRAND, port: Number(PORT), dist: DIST });
  console.log(`Services for ${BRAND} at http://localhost:${PORT}`);
}

start().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
