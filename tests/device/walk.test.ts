import type { RouteName } from "@/navigation/model/routes";
import { soundFaultsOf, switchScreenReader } from "./ears";
import { closeApp, openApp, passIntroduction } from "./harness";
import { isIos } from "./host";
import type { PhoneOptions } from "./phone";
import { placesOf } from "./places";
import type { View } from "./views";

afterEach(closeApp);

type State = PhoneOptions & {
  /** What the reader lacks: every screen then shows its login prompt or its error message. */
  without?: "login" | "services";
};

/**
 * Android and iOS are each tested with both brands, device types, colour schemes and text sizes.
 * Set the STATE environment variable to a JSON object to test another combination.
 */
const STATES: State[] = isIos
  ? [
      { brand: "lumeo", device: "phone", scheme: "light", fontScale: 1 },
      { brand: "vanta", device: "tablet", scheme: "dark", fontScale: 2 },
      { brand: "vanta", device: "phone", scheme: "light", fontScale: 2, without: "login" },
    ]
  : [
      { brand: "vanta", device: "phone", scheme: "light", fontScale: 2 },
      { brand: "lumeo", device: "tablet", scheme: "dark", fontScale: 1 },
      { brand: "lumeo", device: "phone", scheme: "dark", fontScale: 2, without: "services" },
    ];
const CHOSEN: State[] = process.env.STATE ? [JSON.parse(process.env.STATE)] : STATES;

/** The layout test scrolls through and checks this many screen heights of each page. */
const SCREENS = Number(process.env.SCREENS ?? 2);
const ONLY = new RegExp(process.env.ONLY ?? "");

const isHeading = ({ props }: View) => /^head/.test(String(props.role ?? props.accessibilityRole));

/** These screens report no visit, or stay open when the place before them is left. */
const UNREPORTED: RouteName[] = [
  "Home",
  "Headlines",
  "MarketOverview",
  "UpdateWatchlist",
  "RecentEpisodes",
  "TrackPlayer",
  "Video",
  "SingleVideo",
  "PersonalizedNews",
  "Images",
  "WebView",
  "Chatbox",
  "Notifications",
  "Privacy",
  "Licenses",
  "Logs",
  "DeveloperInfo",
];

/** The button of the navigation bar, which `Screen` brings, or that of a screen without the bar. */
const WAY_BACK = /^(Terug|Retour|Sluiten|Fermer|Annuleren|Annuler)$/;
/** It opens only on Android, whose own Back button leaves it. */
const WITHOUT_WAY_BACK: RouteName[] = ["Chatbox"];

/** These screens are named by the `title` in their options, or by the web page that they show. */
const WITHOUT_HEADING: RouteName[] = ["AddPortfolioIssue", "Chatbox"];

test.each(CHOSEN)("every route shows its content and fits the screen: %j", async (state) => {
  const { without, ...options } = state;
  const app = await openApp(options);
  app.phone.cancelsLogin = without === "login";
  const faults: string[] = [];
  const inspect = async (name: string, isHeard = false) => {
    if (app.phone.hasScreenReader !== isHeard) await switchScreenReader(app, isHeard);
    await app.settle();
    // A hint that still fades in can't be heard yet.
    const isClear = () => soundFaultsOf(app.views(), app.phone).length === 0;
    await app.until(isClear).catch(() => undefined);
    await app.picture(name);
    faults.push(...app.takeFaults().map((fault) => `${name}: ${fault}`));
  };
  const listen = (name: string) => inspect(`${name} by ear`, true);
  const look = async (name: string) => {
    await inspect(name);
    for (let screen = 2; screen <= SCREENS && (await app.scrollDown()); screen++)
      await inspect(`${name} screen ${screen}`);
  };

  await passIntroduction(app, async (step) => {
    await inspect(step);
    await listen(step);
  });
  if (without !== "login") {
    // On its first visit, the markets tab is covered by a one-time hint.
    await app.navigate("Market");
    await app.find(/^(Wist je dat|Le saviez-vous)/);
    await inspect("hint");
    await app.tap(/^(Sluiten|Fermer)$/);
  }
  if (without === "services") await app.services.switch({ match: "/", status: 404 });

  const countVisits = async () => (await app.services.events("screenView")).length;
  const places = placesOf(app.phone).filter(({ name }) => ONLY.test(name));
  if (places.length === 0) faults.push(`No route matches ONLY=${ONLY.source}`);
  for (const { name, place, shows } of places) {
    const visits = await countVisits();
    const expectContent = async () => {
      await app.find(shows);
      if (app.phone.isTablet) return;
      // The pages of the home screen are named by their tabs.
      if (!app.findAll("tabbar_drawer_icon_button").length) {
        if (!app.views().some(isHeading) && !WITHOUT_HEADING.includes(place[0]))
          faults.push(`${name}: no heading`);
        if (!app.findAll(WAY_BACK).length && !WITHOUT_WAY_BACK.includes(place[0]))
          faults.push(`${name}: no button leads back, as without Screen`);
      }
      if (!UNREPORTED.includes(place[0]))
        await app.until(async () => (await countVisits()) > visits, "a page view");
    };
    await app.navigate(...place);
    if (!without)
      await expectContent().catch((error: Error) => faults.push(`${name}: ${error.message}`));
    // A screen reader takes long to turn on or off, as the whole app is drawn anew. So it stays on for
    // the next page.
    for (const check of app.phone.hasScreenReader ? [listen, look] : [look, listen])
      await check(name);
    await app.navigate("Home");
  }
  expect(faults).toEqual([]);
});
