import { closeApp, openApp, passIntroduction } from "./harness";
import { isIos } from "./host";
import { ancestorsOf, isText, type View } from "./views";

/** Readers who press or focus a control without touching it: by a keyboard, a switch or VoiceOver. */

afterEach(closeApp);

/** iOS asks a view to act by itself before it touches it. Android clicks it. */
const press = (view: View) => {
  const { nativeSide }: typeof import("./native/launch") = require("./native/launch");
  nativeSide.fire(view, isIos ? "AccessibilityTap" : "Click");
};

test("a switch pauses a video whose controls are hidden", async () => {
  const app = await openApp();
  await passIntroduction(app);
  await app.navigate("SingleVideo", { videoId: "816" });
  const button = await app.find("Pauzeren");
  const path = [button, ...ancestorsOf(button)];
  await app.until(() => path.some(({ props }) => Number(props.opacity) < 0.1));
  // Neither system offers a switch or a keyboard what is wholly transparent.
  expect(path.map(({ props }) => props.opacity)).not.toContain(0);
  press(button);
  await app.find("Afspelen");
});

if (isIos)
  test("VoiceOver opens a link that is a whole paragraph", async () => {
    const app = await openApp();
    await passIntroduction(app);
    const caption = `<p><a href="${app.origin}/website/help">Portrait</a></p>`;
    await app.navigate("Images", { images: [{ url: "a.png", caption }] });
    const text = await app.until(() => app.findAll("Portrait").find(isText));
    press(ancestorsOf(text).find(({ props }) => props.accessible) as View);
    await app.find("RNCWebView");
  });
else
  test("the Tab key moves a carousel to the card that it reaches", async () => {
    const app = await openApp();
    await passIntroduction(app);
    const first = await app.until(
      async () => app.findAll(/^Polderma roept/)[0] ?? ((await app.scrollDown()) && undefined),
    );
    const row = ancestorsOf(first).find(({ props }) => props.transform) as View;
    const card = row.children[1];
    const isLink = (view: View) => view.props.focusable && ancestorsOf(view).includes(card);
    const endOf = ({ layout }: View) =>
      layout.x + layout.width + (row.props.transform as { translateX: number }[])[0].translateX;
    expect(endOf(card)).toBeGreaterThan(app.phone.window.width);
    await app.focus(app.views().find(isLink) as View);
    await app.until(() => app.views() && endOf(card) < app.phone.window.width);
  });
