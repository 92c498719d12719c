import type { Locator, Page } from "playwright-core";
import { closeAll, openApp } from "./support/harness";
import { logIn } from "./support/login";

afterAll(closeAll);

const HISTORY = "/TransactionHistory?portfolioUrn=urn:portfolio:1&issueUrn=urn:issue:102";
const ROUNDS = 30;
const KEYS = [..."0011223456789..,,", " ", "-", "a"];
const MOVES = ["ArrowLeft", "ArrowLeft", "ArrowRight", "Home", "End", "Control+a"];
const PASTES = [
  "1.250",
  "1,250",
  "1.250.50",
  "€ 12,50",
  "1,234.56",
  "1.234,56",
  "1 000",
  "1’250.5",
  "000",
  "7",
];

/**
 * Returns a function that picks a random item from a list. It is seeded, so that a test failure can
 * be reproduced.
 */
function randomFrom(seed: number) {
  let state = seed;
  return <Item>(items: readonly Item[]): Item => {
    state = (state * 48271) % 2147483647;
    return items[state % items.length];
  };
}

type Selection = { text: string; start: number; end: number };

const selectionOf = (field: Locator): Promise<Selection> =>
  field.evaluate(({ value, selectionStart, selectionEnd }: HTMLInputElement) => ({
    text: value,
    start: selectionStart ?? 0,
    end: selectionEnd ?? 0,
  }));

/** Returns the text and caret that a plain text field has after its selection is replaced. */
const replaced = ({ text, start, end }: Selection, inserted: string): Selection => ({
  text: text.slice(0, start) + inserted + text.slice(end),
  start: start + inserted.length,
  end: start + inserted.length,
});

/**
 * Makes random edits in the amount field, checks that the app leaves the text as typed, and returns
 * the final text.
 */
async function edit(field: Locator, pick: ReturnType<typeof randomFrom>): Promise<string> {
  const { keyboard } = field.page();
  await field.press("Control+a");
  await keyboard.insertText(pick(PASTES));
  for (let steps = pick([0, 1, 2, 3, 5]); steps > 0; steps--) {
    await keyboard.press(pick(MOVES));
    const before = await selectionOf(field);
    const action = pick(["type", "type", "type", "paste", "Backspace", "Delete"]);
    let inserted = "";
    if (action === "type" || action === "paste") {
      inserted = pick(action === "type" ? KEYS : PASTES);
      await (action === "type" ? keyboard.type(inserted) : keyboard.insertText(inserted));
    } else {
      if (before.start === before.end && action === "Delete") before.end++;
      else if (before.start === before.end) before.start = Math.max(0, before.start - 1);
      await keyboard.press(action);
    }
    expect(await selectionOf(field)).toEqual(replaced(before, inserted));
  }
  return field.inputValue();
}

/**
 * Returns a regular expression that matches the ways to write `value`, with either separator and
 * with optional grouping and extra zeros.
 */
function spellingsOf(value: number): RegExp {
  const [whole, cents] = value.toFixed(2).split(".");
  const grouped = whole.replace(/^0$/, "").replace(/\B(?=(\d{3})+$)/g, "[.,]?");
  const decimals = cents === "00" ? "([.,]0*)?" : `[.,]${cents.replace(/0$/, "")}0*`;
  return new RegExp(`^(0[0.,]*)?${grouped}${decimals}$`);
}

// To avoid a second number parser, the test works backwards from the amount that the app sent to
// the service: formatted with `Intl`, it must match the field and the typed text.
test.each([
  ["nl-BE", 1],
  ["fr-BE", 2],
  ["en-US", 3],
  ["de-CH", 4],
])("in %s the number sent is the one that the field shows", async (locale, seed) => {
  const { page, origin } = await openApp({ consent: true, context: { locale } });
  await logIn(page, "noor");
  // The test makes the service refuse every trade, so the trade form stays open for the next input.
  const sent: { amount: number; issueExchangeRate: number }[] = [];
  await page.route("**/transaction", (route) => {
    sent.push(route.request().postDataJSON());
    return route.fulfill({ status: 400 });
  });
  await page.goto(origin + HISTORY);
  await page.getByRole("button", { name: "Nieuwe transactie" }).click();
  const price = page.getByLabel("Transactiekoers");
  const quantity = page.getByLabel("Aantal deelbewijzen");
  const ok = page.getByRole("button", { name: "OK" });
  const blanks = (text: string) => text.replace(/\s/g, " ");

  const pick = randomFrom(seed);
  let accepted = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const [field, other] = round % 2 ? [price, quantity] : [quantity, price];
    await other.fill("1");
    const typed = await edit(field, pick);
    await page.getByRole("button", { name: "Aankopen" }).click();
    const message = page.getByText(field === price ? /koers is ongeldig/ : /wijzen is ongeldig/);
    await ok.or(message).waitFor();
    if (await message.isVisible()) continue;
    await ok.click();

    const { amount, issueExchangeRate } = sent[accepted++];
    const written = await page.evaluate(
      (value) => value.toLocaleString(undefined, { minimumFractionDigits: 2 }),
      issueExchangeRate,
    );
    expect([typed, blanks(await price.inputValue()), await quantity.inputValue()]).toEqual([
      typed,
      `€ ${blanks(written)}`,
      String(amount),
    ]);
    expect(typed.replace(/[^\d.,-]/g, "")).toMatch(
      spellingsOf(field === price ? issueExchangeRate : amount),
    );
  }
  expect(sent).toHaveLength(accepted);
  expect(accepted).toBeGreaterThan(ROUNDS / 5);
  expect(accepted).toBeLessThan(ROUNDS);
});

/** Returns the numbers on the page that wrap onto a second line or overflow their container. */
const findDamagedNumbers = (page: Page) =>
  page.evaluate(() => {
    const damaged: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      for (const match of node.textContent?.matchAll(/[\d.]+,\d\d%?( GBX)?|\d{5,}/g) ?? []) {
        const range = new Range();
        range.setStart(node, match.index);
        range.setEnd(node, match.index + match[0].length);
        const lines = range.getClientRects();
        const line = lines[0];
        if (!line) continue;
        let isCut = false;
        for (let box = node.parentElement; box; box = box.parentElement) {
          const { left, right, width } = box.getBoundingClientRect();
          isCut ||= width > 0 && (line.left < left - 1 || line.right > right + 1);
        }
        if (isCut || lines.length > 1) damaged.push(match[0]);
      }
    }
    return damaged;
  });

test.each([1, 2])(
  "no amount is cut or broken at 360 points and text size %p",
  async (fontScale) => {
    const context = { locale: "nl-BE", viewport: { width: 360, height: 1600 } };
    const { page, origin } = await openApp({ consent: true, context });
    await logIn(page, "noor");
    const open = async (path: string, text: string | RegExp) => {
      await page.goto(`${origin}${path}&fontScale=${fontScale}`);
      await page.getByText(text).first().waitFor();
      await page.evaluate(() => document.fonts.ready);
    };
    await open(HISTORY.replace("102", "222"), "50.105,00 GBX");
    await page.getByRole("button", { name: "Nieuwe transactie" }).click();
    await page.getByLabel("Transactiekoers").fill("1234,56");
    await page.getByLabel("Aantal deelbewijzen").fill("250000");
    await page.getByRole("button", { name: "Aankopen" }).click();
    await page.getByText("308.640.000,00 GBX").waitFor();
    expect(await findDamagedNumbers(page)).toEqual([]);

    await open("/Profile/Wallet?", "Zomerhuis");
    expect(await findDamagedNumbers(page)).toEqual([]);
    await open("/Portfolio?urn=urn:portfolio:1", /GBX/);
    expect(await findDamagedNumbers(page)).toEqual([]);
    await page.getByRole("tab", { name: "Posities" }).click();
    await page.getByText("250110").waitFor();
    expect(await findDamagedNumbers(page)).toEqual([]);
  },
);
