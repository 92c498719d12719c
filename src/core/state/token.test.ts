const settings = globalThis.__settings as {
  build: Record<string, string>;
  services: Record<string, string>;
};
const tokenOf = (accessToken: string) => ({ accessToken, refreshToken: "r", expires: 1 });

test.each([
  ["true", "key account"],
  ["false", undefined],
])("a UI test can log in only in a test build (%s)", (isTest, expected) => {
  settings.build.IS_TEST_ENV = isTest;
  settings.services.uiTestTokens = JSON.stringify({
    android: [tokenOf("reader"), tokenOf("key account")],
  });
  jest.isolateModules(() => {
    const { tokenReducer, tokenTestSet } = require("./token") as typeof import("./token");
    const state = tokenReducer({}, tokenTestSet(true));
    expect(state.token?.accessToken).toBe(expected);
  });
});
