import CookieManager from "@preeternal/react-native-cookie-manager";
import { cookies } from "./index.native";

jest.mock("@preeternal/react-native-cookie-manager", () => ({ set: jest.fn(async () => true) }));
jest.mock("../../system/buildConfig", () => ({
  buildValue: () => "paper.test",
  serviceValue: () => "",
}));

const login = {
  name: "Authorization",
  value: "token",
  domain: "paper.test",
  path: "/",
  expires: "2999-01-01T00:00:00.000Z",
};
const written = () => jest.mocked(CookieManager.set).mock.calls;

beforeEach(() => jest.clearAllMocks());

test("the login reaches the secure pages of the whole site, and its removal hits the same cookie", async () => {
  expect(await cookies.set(login, "https://www.paper.test/a")).toBe(true);
  await cookies.remove("Authorization", "https://paper.test/");

  const same = { name: "Authorization", domain: ".paper.test", path: "/", secure: true };
  const store = { iosCookieStore: "webKit" };
  expect(written()).toEqual([
    ["https://www.paper.test/a", { ...same, value: "token" }, store],
    ["https://paper.test/", { ...same, value: "", expires: "1970-01-01T00:00:00.000Z" }, store],
  ]);
});

test.each(["https://notpaper.test/", "https://paper.test.evil.test/"])(
  "the cookies of %s are left alone",
  async (address) => {
    expect(await cookies.set(login, address)).toBe(false);
    await cookies.remove("Authorization", address);
    expect(written()).toEqual([]);
  },
);
