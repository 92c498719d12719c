import { closeApp, openApp, passIntroduction } from "./harness";
import { rectOf, type View, visibleRectOf } from "./views";

afterEach(closeApp);

/** Returns the paths of the newspapers whose contents the app has requested. */
const contentsAsked = async ({ services }: Awaited<ReturnType<typeof openApp>>) =>
  new Set((await services.requests("/publication")).map(({ path }) => path));

test("older newspapers join below the one in sight", async () => {
  const app = await openApp();
  await app.services.order("PUT", "options", { archiveDays: 365 });
  await passIntroduction(app);
  await app.navigate("PrintEditionNewspaper");
  await app.until(async () => (await contentsAsked(app)).size === 60);
  await app.settle();

  const cover = /^(bijlage: )?[a-z]+dag \d+ [a-z]+ \d{4}$/;
  while ((await contentsAsked(app)).size < 120) {
    const read = app.findAll(cover).findLast(visibleRectOf) as View;
    const { y } = rectOf(read);
    await app.scrollDown();
    // The cover leaves the screen at its top, but only just.
    expect(y - rectOf(read).y).toBeLessThan(app.phone.window.height);
  }
});

test("a kiosk whose newspapers all fail requests no older ones", async () => {
  const app = await openApp();
  await app.services.order("PUT", "options", { archiveDays: 365 });
  await app.services.switch({ match: "/publication$", status: 503 });
  await passIntroduction(app);
  await app.navigate("PrintEditionNewspaper");
  await app.find(/Er liep iets mis/);
  expect((await contentsAsked(app)).size).toBe(60);
});
