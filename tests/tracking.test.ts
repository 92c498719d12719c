import { closeAll, openApp, until } from "./support/harness";

afterAll(closeAll);

test("what a reader did without a network is reported later: once, in order, with its own time", async () => {
  const { page, services } = await openApp({ consent: true });
  const views = () => services.events("screenView");
  const hasTried = (times: number) =>
    until(async () => (await services.requests("/collector")).length >= times);
  const headline = page.getByTestId("headline_article_cell_view0");
  await headline.waitFor();
  await until(async () => (await views()).length === 1);
  expect(await views()).toMatchObject([{ application: { version: expect.stringMatching(/\d/) } }]);

  await services.switch({ match: "/collector", status: 0 });
  await headline.click();
  await hasTried(2);
  await page.goBack();
  await headline.waitFor();
  await hasTried(3);
  // The test pauses so that the app can save its unsent analytics events before the reload.
  await page.waitForTimeout(1000);
  await page.reload();
  await headline.waitFor();
  const reloaded = Date.now();
  expect(await views()).toHaveLength(1);

  await services.restore();
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await until(async () => (await views()).length >= 4);
  const late = (await views()).slice(1, 3);
  expect(late.map(({ name }) => name)).toEqual(["News -> Article", "News"]);
  const times = (await views()).map(({ at }) => at);
  expect(times).toEqual([...new Set(times)].sort());
  expect(Date.parse(late[1].at)).toBeLessThan(reloaded);
});

test("two tabs send each event once", async () => {
  const { page, services, origin } = await openApp({ consent: true });
  const sent = async () =>
    (await services.requests("/collector")).flatMap(({ body }) =>
      (body as { id: string }[]).map(({ id }) => id),
    );
  await until(async () => (await sent()).length > 0);
  await services.switch({ match: "/collector", status: 503 });
  await page.getByTestId("tabbar_market").click();
  await until(async () =>
    (await services.requests("/collector")).some(({ status }) => status === 503),
  );

  await services.forgetRequests();
  await services.restore();
  const beside = await page.context().newPage();
  await beside.goto(`${origin}/?device=phone`);
  await until(async () => (await services.events("screenView")).length >= 3);
  await page.getByTestId("tabbar_news").click();
  await until(async () => (await services.events("screenView")).length >= 4);
  const ids = await sent();
  expect(ids).toEqual([...new Set(ids)]);
});
