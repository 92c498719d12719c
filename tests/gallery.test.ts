import type { Locator, Page } from "playwright-core";
import { seriousFindings } from "./support/accessibility";
import { closeAll, openApp } from "./support/harness";

afterAll(closeAll);

const openGallery = (options: Parameters<typeof openApp>[0] = {}) =>
  openApp({ path: "/?gallery", context: { locale: "nl-BE" }, ...options });

describe.each(["vanta", "lumeo"] as const)("%s", (brand) => {
  test.each([
    ["phone", "light"],
    ["phone", "dark"],
    ["tablet", "light"],
    ["tablet", "dark"],
  ] as const)("no serious accessibility finding: %s, %s", async (device, scheme) => {
    const { page, errors } = await openGallery({ brand, device, scheme });
    await page.getByText("The specimen book").waitFor();
    expect(await seriousFindings(page)).toEqual([]);
    expect(errors).toEqual([]);
    await page.context().close();
  });
});

describe("by keyboard alone", () => {
  let page: Page;
  beforeAll(async () => {
    ({ page } = await openGallery());
    await page.getByText("The specimen book").waitFor();
  });

  const focused = () => page.evaluate(() => document.activeElement?.getAttribute("data-testid"));
  const isFocusIn = (role: string) =>
    page.evaluate((name) => document.activeElement?.closest(`[role=${name}]`) !== null, role);
  /**
   * Focuses a text field and waits briefly, because the field selects its text in a timer after it
   * gets the focus.
   */
  const focusField = async (field: Locator) => {
    await field.focus();
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 10)));
  };
  const toast = (text: string) => page.locator("[aria-live]").getByText(text).waitFor();

  test("every control can take the focus", async () => {
    const unreachable = await page.evaluate(() => {
      const controls = document.querySelectorAll<HTMLElement>(
        "[role=button], [role=radio], a, input, textarea",
      );
      return [...controls]
        .filter((control) => control.tabIndex < 0 && control.ariaDisabled !== "true")
        .map((control) => control.outerHTML);
    });
    expect(unreachable).toEqual([]);
  });

  test("a sheet holds the focus, closes by Escape and gives the focus back", async () => {
    await page.getByTestId("sheet_button").focus();
    await page.keyboard.press("Enter");
    const sheet = page.getByRole("dialog", { name: "Meer" });
    await sheet.waitFor();
    for (let i = 0; i < 4; i++) {
      await page.keyboard.press("Tab");
      expect(await isFocusIn("dialog")).toBe(true);
    }
    await page.keyboard.press("Escape");
    await sheet.waitFor({ state: "detached" });
    expect(await focused()).toBe("sheet_button");
  });

  test("a press beside a sheet closes it", async () => {
    await page.getByTestId("sheet_button").click();
    const sheet = page.getByRole("dialog", { name: "Meer" });
    await sheet.waitFor();
    await page.mouse.click(20, 20);
    await sheet.waitFor({ state: "detached" });
  });

  test("an alert waits for a choice and acts on it; Escape is a no", async () => {
    await page.getByTestId("alert_button").focus();
    await page.keyboard.press("Space");
    const alert = page.getByRole("alertdialog", { name: "Portefeuille verwijderen" });
    await alert.waitFor();
    await page.keyboard.press("Escape");
    await alert.waitFor({ state: "detached" });
    expect(await focused()).toBe("alert_button");

    await page.keyboard.press("Space");
    await page.mouse.click(5, 5);
    expect(await alert.isVisible()).toBe(true);
    await alert.getByRole("button", { name: "Verwijderen" }).focus();
    await page.keyboard.press("Enter");
    await toast("Verwijderen");
    expect(await alert.count()).toBe(0);
    expect(await focused()).toBe("alert_button");
  });

  test("a message stays its whole time, whatever stood there before", async () => {
    await page.getByRole("button", { name: "Bewaren", exact: true }).first().click();
    await toast("Bewaren");
    await page.waitForTimeout(2500);
    await page.getByRole("button", { name: "Opnieuw proberen" }).first().click();
    await page.waitForTimeout(1500);
    expect(await page.locator("[aria-live]").innerText()).toBe("Probeer opnieuw");
  });

  test("a choice in a sheet", async () => {
    await page.getByTestId("modal_button").focus();
    await page.keyboard.press("Enter");
    const sheet = page.getByRole("dialog", { name: "Kies een beurs" });
    await sheet.getByTestId("radio_button2false").focus();
    await page.keyboard.press("Space");
    expect(await sheet.getByRole("radio", { checked: true }).innerText()).toBe("Parijs");
    await sheet.getByTestId("input_modal_buttonbutton").focus();
    await page.keyboard.press("Enter");
    await sheet.waitFor({ state: "detached" });
    expect(await page.getByTestId("modal_button_text").innerText()).toBe("PARIJS");
  });

  test("amounts and numbers take the reader's separators", async () => {
    const price = page.getByLabel("Transactiekoers");
    expect(await price.inputValue()).toBe("€ 1.234,50");
    await focusField(price);
    await page.keyboard.type("€ 12,3");
    expect(await price.inputValue()).toBe("€ 12,3");
    await page.keyboard.press("Tab");
    expect(await price.inputValue()).toBe("€ 12,30");
    await focusField(price);
    await page.keyboard.press("Delete");
    await page.keyboard.press("Tab");
    expect(await price.inputValue()).toBe("€ 0,00");

    const number = page.getByLabel("Aantal deelbewijzen");
    await focusField(number);
    await page.keyboard.type("12.5");
    expect(await number.inputValue()).toBe("12.5");
    await page.keyboard.type("3a");
    await page.keyboard.press("Tab");
    expect(await number.inputValue()).toBe("12,53");
  });

  test("a date", async () => {
    const field = page.getByRole("button", { name: /^Datum transactie \d/ });
    await field.focus();
    await page.keyboard.press("Enter");
    const sheet = page.getByRole("dialog", { name: "Datum transactie" });
    await sheet.locator("input[type=date]").fill("2026-03-12");
    await sheet.getByRole("button", { name: "Bevestig" }).focus();
    await page.keyboard.press("Enter");
    await sheet.waitFor({ state: "detached" });
    expect(await field.innerText()).toContain("12-03-2026");
  });

  test("a refreshed list keeps the reader's place", async () => {
    const list = page.getByTestId("gallery_list");
    await list.evaluate((element) => {
      element.scrollTop = 500;
    });
    await page.waitForTimeout(300);
    const row = (name: string) => list.getByRole("button", { name, exact: true });
    const text = await list.getByRole("button").nth(12).innerText();
    const placeOf = async () => {
      const [frame, place] = [await list.boundingBox(), await row(text).boundingBox()];
      return (place?.y ?? Number.NaN) - (frame?.y ?? Number.NaN);
    };
    const before = await placeOf();
    await page.getByRole("button", { name: "Vernieuwen" }).focus();
    await page.keyboard.press("Enter");
    await page.waitForTimeout(1500);
    expect(await placeOf()).toBeCloseTo(before, 0);
  });
});

test("twice the text size clips nothing", async () => {
  const { page } = await openGallery({ fontScale: 2 });
  await page.getByText("The specimen book").waitFor();
  const clipped = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>("[dir=auto], button, input")]
      .filter((element) => {
        const { overflowX, webkitLineClamp, textOverflow } = getComputedStyle(element);
        const isLimited = webkitLineClamp !== "none" || textOverflow === "ellipsis";
        const isCut = element.scrollWidth > element.clientWidth + 1;
        return overflowX !== "visible" && isCut && !isLimited;
      })
      .map((element) => element.outerHTML),
  );
  expect(clipped).toEqual([]);
  const sideways = await page.evaluate(() => {
    const main = document.querySelector("[role=main]");
    return main ? main.scrollWidth - main.clientWidth : undefined;
  });
  expect(sideways).toBe(0);
});
