import { request } from ".";

test.each([
  ["GET", "[]", "succeeds"],
  ["GET", "", "fails"],
  ["GET", '["news","mar', "fails"],
  ["PUT", "", "succeeds"],
] as const)("a %s that is answered with %j %s", async (method, text, outcome) => {
  globalThis.fetch = async () => ({ ok: true, text: async () => text }) as Response;
  const sent = request("https://vendor.test/topics", { method });
  expect(
    await sent.then(
      () => "succeeds",
      () => "fails",
    ),
  ).toBe(outcome);
});
