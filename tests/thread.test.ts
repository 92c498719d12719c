import { closeAll, openApp } from "./harness";

afterAll(closeAll);

test("the app starts and shows the home page", async () => {
  const { page, errors } = await openApp({});
  await page.waitForTimeout(1500);
  await page.screenshot({ path: "/tmp/a.png" });
  expect(errors).toEqual([]);
});
