import { provideBrowser } from "../../tests/support/browser";

/** Jest runs this before the browser tests, and only if some of them are chosen. */
export default function setUp(): void {
  process.env.CHROME = provideBrowser();
}
