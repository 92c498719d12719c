import { type App, closeApp, openApp, passIntroduction, type Wanted } from "./harness";
import { isIos } from "./host";
import { isVerticalScroller } from "./layoutFaults";
import { ancestorsOf, rectOf, type View } from "./views";

afterEach(closeApp);

const KEYBOARD_HEIGHT = 340;

/**
 * Returns where the part of a scroll view ends in which the reader can bring everything into sight.
 * If asked, iOS lets the content scroll past the part that the keyboard covers
 * (`RCTScrollViewComponentView.mm`).
 */
function endOf(scroller: View, keyboardY: number) {
  const { y, height } = rectOf(scroller);
  const isInset = isIos && scroller.props.automaticallyAdjustKeyboardInsets;
  return isInset ? Math.min(y + height, keyboardY) : y + height;
}

async function expectAboveKeyboard(app: App, entry: Wanted) {
  const { width, height } = app.phone.window;
  const screenY = height - KEYBOARD_HEIGHT;
  await app.find(entry);
  const endCoordinates = { screenX: 0, screenY, width, height: KEYBOARD_HEIGHT };
  if (isIos) await app.emit("keyboardWillShow", { endCoordinates });
  await app.emit("keyboardDidShow", { endCoordinates });
  const [scroller] = ancestorsOf(await app.find(entry)).filter(isVerticalScroller);
  const end = endOf(scroller, screenY);
  expect(Math.floor(end)).toBeLessThanOrEqual(screenY);
  expect(end - rectOf(scroller).y).toBeGreaterThan(screenY / 2);
  if (isIos) await app.emit("keyboardWillHide", {});
  await app.emit("keyboardDidHide", {});
  expect(app.takeFaults()).toEqual([]);
}

test("the portfolio's forms scroll in the room above the keyboard", async () => {
  const app = await openApp();
  await passIntroduction(app);

  await app.navigate("NewPortfolio");
  await expectAboveKeyboard(app, "Omschrijving");
  // On Android the form's light header lies behind the clock and the battery.
  const style = app.phone.calls.findLast(([name]) => name === "StatusBarManager.setStyle");
  expect(style?.[1]).toBe(isIos ? "light-content" : "dark-content");

  await app.navigate("TransactionHistory", {
    portfolioUrn: "urn:portfolio:1",
    issueUrn: "urn:issue:102",
  });
  await app.tap("Nieuwe transactie");
  await expectAboveKeyboard(app, "Transactiekoers");
});

test("the last entry of each search can be brought above the keyboard", async () => {
  const app = await openApp({ fontScale: 2 });
  await passIntroduction(app);
  await app.navigate("Search");
  await expectAboveKeyboard(app, "Stavoort");
  await app.navigate("SearchIssues");
  await expectAboveKeyboard(app, /^NZ20 - /);
  await app.navigate("MireloSearch");
  await expectAboveKeyboard(app, "Lifestyle");
  await app.navigate("AddPortfolioIssue", { portfolioUrn: "urn:portfolio:2" });
  await app.fill("Zoeken", "s");
  await expectAboveKeyboard(app, /^Servigny/);
});

test("a message at the bottom stays above the keyboard", async () => {
  const app = await openApp();
  await passIntroduction(app);
  const { width, height } = app.phone.window;
  const screenY = height - KEYBOARD_HEIGHT;
  const findAboveKeyboard = (message: string) =>
    app.until(
      () =>
        app
          .findAll(message)
          .map(rectOf)
          .some((place) => place.y > screenY / 2 && place.y + place.height <= screenY),
      `"${message}" above the keyboard`,
    );

  await app.services.switch({ match: "issuevalue", status: 500 });
  await app.navigate("SearchIssues");
  await app.emit("keyboardDidShow", {
    endCoordinates: { screenX: 0, screenY, width, height: KEYBOARD_HEIGHT },
  });
  await app.fill("search_text_input", "veld");
  await findAboveKeyboard("Er liep iets mis.");

  const { showToast }: typeof import("@/design/toast") = require("@/design/toast");
  showToast("Toast");
  await findAboveKeyboard("Toast");
});
