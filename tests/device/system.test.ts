import { closeApp, openApp, passIntroduction } from "./harness";

afterEach(closeApp);

test("a phone stays upright, and a shortcut and a link from the system open their screens", async () => {
  const app = await openApp();
  const { phone } = app;
  await passIntroduction(app);

  expect(phone.calls.map(([name]) => name)).toContain("orientation.lock");
  // A `screenOrientation` prop of react-native-screens would override the app's orientation lock.
  expect(app.views().filter(({ props }) => props.screenOrientation)).toEqual([]);

  await app.until(() => phone.shortcuts.length);
  const titles = phone.shortcuts.map(({ title }) => title);
  expect(titles).toEqual(["Net binnen", "Portefeuille", "Podcasts", "Mirelo"]);
  phone.launchShortcut = phone.shortcuts[3];
  await app.restart();
  await app.find("Interieur");

  await app.emit("url", { url: "vanta://blogOrArticle/10201" });
  await app.find(/^De loodsen van Stavoort op de linkeroever/);
  expect(app.takeFaults()).toEqual([]);
});
