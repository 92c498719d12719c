import type { DatabaseDriver, Row } from "@/platform/storage/databaseDriver/types";

/** The number of rows that a full scan reads at a time, so that the UI stays responsive. */
const PAGE_SIZE = 200;

/** Yields all database rows of one object type, sorted by id and read in batches. */
export async function* allRows(driver: DatabaseDriver, type: string): AsyncGenerator<Row> {
  let after: string | undefined;
  for (;;) {
    const rows = await driver.page(type, after, PAGE_SIZE);
    yield* rows;
    if (rows.length < PAGE_SIZE) return;
    after = rows.at(-1)?.[0];
  }
}
