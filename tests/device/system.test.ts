import { closeApp, openApp, passIntroduction } from "./harness";
import { isIos } from "./host";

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

if (!isIos)
  test("Android's buttons take the colours that the phone or the reader chooses", async () => {
    const app = await openApp();
    await passIntroduction(app);
    const expectButtons = (style: string) =>
      app.until(
        () =>
          app.phone.calls.findLast(([name]) => name === "navigationBar.setStyle")?.[1] === style,
        `${style} buttons`,
      );

    await app.emit("appearanceChanged", { colorScheme: "dark" });
    await expectButtons("light");
    await app.emit("appearanceChanged", { colorScheme: "light" });
    await expectButtons("dark");
    await app.navigate("Menu");
    await app.tap("menu_modal_button0");
    await app.tap("Donker");
    await expectButtons("light");
    expect(app.takeFaults()).toEqual([]);
  });

test("an exception after the start is reported, and leaves the app open", async () => {
  const app = await openApp();
  await passIntroduction(app);
  const { DeviceEventEmitter }: typeof import("react-native") = require("react-native");
  DeviceEventEmitter.addListener("surprise", () => {
    throw new Error("Nobody expected this");
  });
  await app.emit("surprise");
  expect(app.takeFaults()).toEqual([expect.stringContaining("Nobody expected this")]);
  await app.until(async () =>
    (await app.services.requests("/monitoring/events")).some(({ body }) =>
      JSON.stringify(body).includes("Nobody expected this"),
    ),
  );
  await app.navigate("Wallet");
  await app.find("Zomerhuis");
  expect(app.takeFaults()).toEqual([]);
});
