import { closeAll, openApp, openLink, ready, until, webPage } from "./support/harness";

afterAll(closeAll);

const STEP_MS = 5000;

test.each([
  ["drops the connection", { status: 0 }],
  ["stays silent", { silent: true }],
])("a web page whose server %s ends in an error with a retry", async (_, order) => {
  const { page, origin, services } = await openApp({
    consent: true,
    before: ({ page }) => page.clock.install(),
  });
  await ready(page).waitFor();
  const match = "/website/help/tools";
  await services.switch({ match, ...order });
  await openLink(page, origin + match);

  const error = page.getByRole("alert").filter({ hasText: "U bent niet verbonden" });
  await until(async () => {
    await page.clock.fastForward(STEP_MS);
    return error.isVisible();
  });
  await services.restore();
  await error.getByRole("button").click();
  await webPage(page).contentFrame().getByRole("heading").first().waitFor();
  await error.waitFor({ state: "hidden" });
});
