import { cookieHeaders, cookies } from "./index.native";

const login = { name: "Authorization", value: "token", domain: "paper.test", path: "/" };

test("the device's pages get the cookies of their own site, secure ones on secure pages", async () => {
  expect(await cookies.set(login, "https://www.paper.test/a")).toBe(true);
  expect(await cookies.set(login, "https://notpaper.test/")).toBe(false);
  await cookies.set({ name: "seen", value: "1", path: "/" }, "http://www.paper.test/");

  expect(cookieHeaders("https://www.paper.test/b")).toEqual({
    Cookie: "Authorization=token; seen=1",
  });
  expect(cookieHeaders("http://www.paper.test/b")).toEqual({ Cookie: "seen=1" });
  for (const address of ["https://paper.test.evil.test/", "no address"]) {
    expect(cookieHeaders(address)).toEqual({});
  }

  await cookies.remove("Authorization", "https://paper.test/");
  expect(cookieHeaders("https://www.paper.test/b")).toEqual({ Cookie: "seen=1" });
});
