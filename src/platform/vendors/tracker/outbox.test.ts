import { RefusedError, request } from "../request";
import { createOutbox, type Outgoing } from "./outbox";

const mockTexts = new Map<string, string>();

jest.mock("../request", () => ({ ...jest.requireActual("../request"), request: jest.fn() }));
jest.mock("../../storage/keyValueStore", () => ({
  keyValueStore: {
    get: async (key: string) => mockTexts.get(key),
    update: async (key: string, change: (text?: string) => string) => {
      mockTexts.set(key, change(mockTexts.get(key)));
    },
  },
}));

const send = jest.mocked(request);
const offline = new TypeError("Failed to fetch");
const event = (second: number): Outgoing => ({
  id: String(second),
  at: new Date(second * 1000).toISOString(),
});
/** Lists the events that each request to the analytics server carried. */
const sent = (collector: string) =>
  send.mock.calls
    .filter(([address]) => address === collector)
    .map(([, options]) => (options as { json: Outgoing[] }).json.map(({ id }) => id).join(" "));
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => {
  mockTexts.clear();
  send.mockReset();
});

test("events outlast the network and the app, in the order in which they happened", async () => {
  send.mockRejectedValue(offline);
  const first = createOutbox("/first");
  for (const second of [1, 3, 2]) first.add(event(second));
  await settle();
  const second = createOutbox("/second");
  second.add(event(4));
  await settle();

  send.mockReset();
  second.add(event(5));
  await settle();
  expect(sent("/second")).toEqual(["1 2 3 4 5"]);

  createOutbox("/third").add(event(6));
  await settle();
  expect(sent("/third")).toEqual(["6"]);
});

test.each([
  ["is unwell", new RefusedError(503, ""), ["1", "1 2"]],
  ["will never take them", new RefusedError(400, ""), ["1", "2"]],
  ["takes them with an answer of its own", new SyntaxError("ok is no JSON"), ["1", "2"]],
])("a collector that %s", async (collector, answer, expected) => {
  const outbox = createOutbox(collector);
  send.mockRejectedValueOnce(answer);
  outbox.add(event(1));
  await settle();
  outbox.add(event(2));
  await settle();
  expect(sent(collector)).toEqual(expected);
});

test("queued events are sent when the network returns", async () => {
  send.mockRejectedValueOnce(offline);
  createOutbox("/returned").add(event(1));
  await settle();
  window.dispatchEvent(new Event("online"));
  await settle();
  expect(sent("/returned")).toEqual(["1", "1"]);
});
