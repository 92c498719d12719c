import { type ChildProcess, fork } from "node:child_process";
import { join } from "node:path";

const RENDERER = join(__dirname, "renderer.js");
/** The number of child processes that render images. Four leave CPU cores free for the browser. */
const MOST_RENDERERS = 4;
/**
 * Milliseconds without work after which such a process ends. Each takes 40 MB, and every test file
 * starts its own.
 */
const IDLE_TIME = 5000;

type Answer = { png: Uint8Array } | { error: string };
type Order = { svg: string; done: (png: Buffer) => void; fail: (error: Error) => void };

const waiting: Order[] = [];
const renderers = new Set<ChildProcess>();
const idle = new Map<ChildProcess, NodeJS.Timeout>();

/**
 * Converts a sample picture from SVG to PNG, because browsers repaint an SVG each time it scrolls
 * into view. The resvg library can crash its whole process, so it runs in child processes.
 */
export function render(svg: string): Promise<Buffer> {
  return new Promise((done, fail) => {
    waiting.push({ svg, done, fail });
    const [renderer = renderers.size < MOST_RENDERERS ? start() : undefined] = idle.keys();
    if (renderer) drawNext(renderer);
  });
}

function start(): ChildProcess {
  const renderer = fork(RENDERER, { execArgv: [], serialization: "advanced", stdio: "ignore" });
  renderers.add(renderer);
  renderer.once("exit", () => forget(renderer));
  // An image-rendering child process must not keep the local services from exiting.
  renderer.unref();
  renderer.channel?.unref();
  return renderer;
}

function forget(renderer: ChildProcess) {
  clearTimeout(idle.get(renderer));
  idle.delete(renderer);
  renderers.delete(renderer);
}

function end(renderer: ChildProcess) {
  forget(renderer);
  renderer.disconnect();
}

function drawNext(renderer: ChildProcess) {
  clearTimeout(idle.get(renderer));
  idle.delete(renderer);
  const order = waiting.shift();
  if (!order) {
    idle.set(renderer, setTimeout(end, IDLE_TIME, renderer).unref());
    return;
  }
  const onAnswer = (answer: Answer) => {
    renderer.off("exit", onExit);
    if ("png" in answer) order.done(Buffer.from(answer.png));
    else order.fail(new Error(answer.error));
    drawNext(renderer);
  };
  const onExit = () => {
    renderer.off("message", onAnswer);
    order.fail(new Error("This picture can't be drawn"));
    if (waiting.length) drawNext(start());
  };
  renderer.once("message", onAnswer);
  renderer.once("exit", onExit);
  renderer.send(order.svg);
}
