import { type ChildProcess, fork } from "node:child_process";
import { join } from "node:path";

const RENDERER = join(__dirname, "renderer.js");
/** Enough for a page of pictures, and leaves processors for the page itself. */
const MOST_RENDERERS = 4;

type Answer = { png: Uint8Array } | { error: string };
type Order = { svg: string; done: (png: Buffer) => void; fail: (error: Error) => void };

const waiting: Order[] = [];
const idle = new Set<ChildProcess>();
let running = 0;

/**
 * A vector picture as pixels: a browser draws the vectors anew each time they come into sight.
 * The renderer ends its whole process over some pictures, so it has processes of its own, and each
 * draws one picture at a time.
 */
export function render(svg: string): Promise<Buffer> {
  return new Promise((done, fail) => {
    waiting.push({ svg, done, fail });
    const [renderer = running < MOST_RENDERERS ? start() : undefined] = idle;
    if (renderer) drawNext(renderer);
  });
}

function start(): ChildProcess {
  running += 1;
  const renderer = fork(RENDERER, { execArgv: [], serialization: "advanced", stdio: "ignore" });
  renderer.once("exit", () => {
    running -= 1;
    idle.delete(renderer);
  });
  // Neither keeps the services alive.
  renderer.unref();
  renderer.channel?.unref();
  return renderer;
}

function drawNext(renderer: ChildProcess) {
  const order = waiting.shift();
  if (!order) {
    idle.add(renderer);
    return;
  }
  idle.delete(renderer);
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
