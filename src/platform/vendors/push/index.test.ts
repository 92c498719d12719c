import { request } from "../request";
import { push } from ".";

jest.mock("../request", () => ({ request: jest.fn() }));

test("a slow logout does not unlink the reader who logs in after it", async () => {
  let contact: unknown = { urn: "urn:user:1" };
  jest.mocked(request).mockImplementation(async (_, options) => {
    if (options?.method === "DELETE") await new Promise((resolve) => setTimeout(resolve));
    contact = options?.json;
  });
  await Promise.all([push.resetContact(), push.identify("urn:user:2")]);
  expect(contact).toEqual({ urn: "urn:user:2" });
});
