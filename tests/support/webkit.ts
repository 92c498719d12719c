import { type ChildProcess, spawn } from "node:child_process";
import { once } from "node:events";
import { createServer } from "node:net";
import { until, WINDOWS } from "./harness";

/** The key under which the WebDriver protocol passes elements. */
const ELEMENT = "element-6066-11e4-a52e-4f735466cecf";

/** The processes that the test file has started and not yet ended. */
const running: ChildProcess[] = [];

function start(program: string, options: string[], display?: string): ChildProcess {
  const env = { ...process.env, DISPLAY: display };
  const child = spawn(program, options, { env, stdio: ["ignore", "pipe", "ignore"] });
  running.push(child);
  return child;
}

/** Starts a screen in memory and returns its name. */
async function startScreen(): Promise<string> {
  const screen = start("Xvfb", ["-displayfd", "1", "-screen", "0", "1024x1024x24"]);
  const [number] = await once(screen.stdout ?? screen, "data");
  return `:${String(number).trim()}`;
}

async function findPort(): Promise<number> {
  const server = createServer().listen(0, "127.0.0.1");
  await once(server, "listening");
  const address = server.address();
  server.close();
  await once(server, "close");
  return typeof address === "object" && address ? address.port : 0;
}

/**
 * Runs in the browser. Returns the last element that matches the CSS selector and has this text, if it
 * can be clicked and has stood still for a frame.
 */
const findInSight = `
  const [selector, text, done] = arguments;
  const found = [...document.querySelectorAll(selector)].findLast((each) => {
    const { left, top, width, height } = each.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return each.textContent.includes(text) && each.contains(hit);
  });
  const place = () => JSON.stringify(found?.getBoundingClientRect());
  const before = place();
  requestAnimationFrame(() => requestAnimationFrame(() => done(place() === before ? found : null)));
`;

/**
 * Opens WebKit, on which Safari is built, in a window as narrow as its toolbar allows. It waits for each
 * page to load, unless the test wants to leave one before.
 */
export async function openWebKit(pageLoadStrategy: "normal" | "none" = "normal") {
  const display = await startScreen();
  const port = await findPort();
  const driver = `http://127.0.0.1:${port}`;
  start("WebKitWebDriver", [`--port=${port}`], display);
  const order = async (path: string, body?: object) => {
    const answer = await fetch(`${driver}/session${path}`, {
      method: body ? "POST" : "GET",
      body: JSON.stringify(body),
    });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${path}: ${value.error}: ${value.message}`);
    return value;
  };
  // The wait also ends once the browser has been closed, as after a timeout.
  const isUp = () =>
    fetch(`${driver}/status`).then(
      () => true,
      () => running.length === 0,
    );
  await until(isUp);
  const { sessionId } = await order("", { capabilities: { alwaysMatch: { pageLoadStrategy } } });
  const session = `/${sessionId}`;
  const resize = (device: keyof typeof WINDOWS) => order(`${session}/window/rect`, WINDOWS[device]);
  await resize("phone");

  /** Runs a script in the page, whose last argument is the function that takes its result. */
  const run = (script: string, ...args: string[]) =>
    order(`${session}/execute/async`, { script, args });

  /** Waits until the element is in sight, and returns its address. */
  async function find(selector: string, text = ""): Promise<string> {
    let found: Record<string, string> | null = null;
    await until(async () => {
      found = await run(findInSight, selector, text).catch((error) => {
        // A page that is being left does not answer, but neither does a browser that has been closed.
        if (running.length === 0) throw error;
        return null;
      });
      return found !== null;
    });
    return `${session}/element/${found?.[ELEMENT]}`;
  }

  return {
    resize,
    run,
    find,
    open: (url: string) => order(`${session}/url`, { url }),
    back: () => order(`${session}/back`, {}),
    reload: () => order(`${session}/refresh`, {}),
    click: async (selector: string, text?: string) =>
      order(`${await find(selector, text)}/click`, {}),
    type: async (selector: string, text: string) =>
      order(`${await find(selector)}/value`, { text }),
  };
}

/** Ends the driver and the screen, without which the browser ends too. Pass it to `afterAll`. */
export function closeWebKit(): void {
  for (const child of running.splice(0)) child.kill();
}
