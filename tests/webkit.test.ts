import { hasWebKit } from "./support/browser";
import { closeAll, noteIntroduced, startServices, until } from "./support/harness";
import { READERS } from "./support/login";
import { closeWebKit, openWebKit } from "./support/webkit";

afterAll(async () => {
  await closeWebKit();
  await closeAll();
});

/** Runs in the browser, and tells whether the app has stored this setting. */
const isStored = `
  const [setting, done] = arguments;
  const opening = indexedDB.open("app");
  opening.onsuccess = () => {
    const request = opening.result.transaction("texts").objectStore("texts").get("root");
    request.onsuccess = () => {
      opening.result.close();
      done(String(request.result).includes(setting));
    };
  };
`;

const testInWebKit = hasWebKit() ? test : test.skip;

testInWebKit("readers of Safari log in, read, and keep their settings", async () => {
  const { origin, services } = await startServices();
  const { resize, run, find, open, back, reload, click, type } = await openWebKit();
  await open(`${origin}/?device=phone`);
  await click("[role=button]", "Alles aanvaarden");
  await click("[role=button]", "Ga verder");
  await click("[role=link]", "Aanmelden");
  await type("input[name=email]", READERS.noor.email);
  await type("input[name=password]", READERS.noor.password);
  await click("button[value=login]");
  await click("[data-testid*=article_cell_title]");
  await find("[data-testid=article_title]");
  await reload();
  await find("[data-testid=article_title]");
  await back();
  await find("[data-testid=tabbar_news]");

  await resize("tablet");
  const settings = `${origin}/Menu/ReadState?device=tablet`;
  await open(settings);
  await click("[role=radio]", "Uit");
  await until(() => run(isStored, '"showArticleReadStatus":false'));
  // Safari keeps each page for the back button. The next one must not wait for its transactions.
  for (const visit of [1, 2, 3]) await open(`${settings}&visit=${visit}`);
  await find("[role=radio][aria-checked=true]", "Uit");

  const reports = JSON.stringify(await services.requests("/monitoring/events"));
  expect(reports).toContain('"type":"start"');
  expect(reports).not.toContain('"type":"crash"');
});

testInWebKit("Safari's back button leads to a page that was left while it loaded", async () => {
  const { origin, services } = await startServices();
  const { open, back, find } = await openWebKit("none");
  await services.switch({ match: "/index-", silent: true });
  await open(`${origin}/?device=phone`);
  await until(async () => (await services.requests("/index-")).length > 0);
  await open(`${origin}/website/about`);
  await find("h1");
  await services.restore();
  await back();
  await find("[role=button]", "Alles aanvaarden");
});

testInWebKit("a page in Safari hears that it is left, even before it has loaded", async () => {
  const { origin, services } = await startServices();
  const { open, run, find } = await openWebKit("none");
  const page = await (await fetch(origin)).text();
  const html = page.replace("<body>", '<body><img src="/silent.png" />');
  await services.switch(
    { match: "/silent.png", silent: true },
    { match: "/?device=phone", status: 200, html },
  );
  await open(`${origin}/?device=phone`);
  await find("[role=button]", "Alles aanvaarden");
  // Without this event, the app's unfinished transactions would hold back its next page.
  await run(`
    addEventListener("pagehide", () => localStorage.setItem("left", document.readyState));
    arguments[0]();
  `);
  await open(`${origin}/website/about`);
  await find("h1");
  expect(await run('arguments[0](localStorage.getItem("left"))')).toBe("interactive");
});

testInWebKit("Safari draws the icons when their font is missing", async () => {
  const { origin, services } = await startServices();
  await services.switch({ match: "icomoon", status: 404 });
  const { open, run, click, find } = await openWebKit();
  await open(`${origin}/settings.js`);
  await run(`(${noteIntroduced})().then(arguments[0])`);
  await open(`${origin}/?device=phone`);
  await click("[role=button]", "Alles aanvaarden");
  await open(`${origin}/News/Headlines?device=phone`);
  await find("[data-testid=tabbar_drawer_icon_button] svg");
});
