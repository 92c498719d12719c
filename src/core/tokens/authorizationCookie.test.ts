import { createAuthorizationCookie, mayCarryLogin } from "./authorizationCookie";

jest.mock("../config/buildConfig", () => ({ BuildConfig: { DOMAIN: "paper.test" } }));

test.each([
  ["https://paper.test/a", true],
  ["https://www.paper.test/a", true],
  ["http://www.paper.test/a", false],
  ["https://paper.test.evil.test/", false],
  ["https://notpaper.test/", false],
  ["https://paper.test@evil.test/", false],
  ["https://evil.test\\.paper.test/", false],
  ["paper.test", false],
])("%s gets the reader's token: %s", (address, expected) => {
  expect(mayCarryLogin(address)).toBe(expected);
});

test("the cookie holds the token's absolute expiry and when it was set", () => {
  const token = { type: "user", accessToken: "a", refreshToken: "r", expires: 1234 } as const;
  const before = Date.now();
  const cookie = createAuthorizationCookie(token);
  expect(JSON.parse(atob(cookie?.value ?? ""))).toEqual({
    access_token: "a",
    token_type: "bearer",
    refresh_token: "r",
    expires_in: 1234,
    scope: "openid profile email offline_access",
    set_on: expect.any(Number),
  });
  expect(JSON.parse(atob(cookie?.value ?? "")).set_on - before).toBeLessThan(1000);
  expect(createAuthorizationCookie(undefined)).toBeUndefined();
});
