import { switchScreenReader } from "./ears";
import { closeApp, openApp, passIntroduction } from "./harness";
import { ancestorsOf } from "./views";

afterEach(closeApp);

test("a screen reader brings back the controls of a playing video", async () => {
  const app = await openApp();
  await passIntroduction(app);
  await app.navigate("SingleVideo", { videoId: "816" });
  const button = await app.find("Pauzeren");
  const isFaint = () =>
    app.views() &&
    [button, ...ancestorsOf(button)].some(({ props }) => Number(props.opacity) < 0.1);
  await app.until(isFaint);
  expect(app.takeFaults()).toEqual([]);
  await switchScreenReader(app, true);
  await app.until(() => !isFaint());
  expect(app.takeFaults()).toEqual([]);
});
