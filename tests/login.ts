import type { Page } from "playwright-core";

export const READERS = {
  noor: { email: "noor@example.org", password: "haven-1001", id: 1001 },
  louis: { email: "louis@example.org", password: "jardin-1002", id: 1002 },
} as const;

export async function openLogin(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Login" }).click();
  await page.waitForURL(/\/authorize/);
}

/** Through the identity provider's own page, as a reader does. */
export async function logIn(page: Page, reader: keyof typeof READERS): Promise<void> {
  const { email, password } = READERS[reader];
  await openLogin(page);
  await page.locator("input[name=email]").fill(email);
  await page.locator("input[name=password]").fill(password);
  await page.locator("button[value=login]").click();
  await page.getByText(email).waitFor();
}

export async function logOut(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Logout" }).click();
  await page.getByRole("button", { name: "Login" }).waitFor();
}
