const { transformIgnorePatterns } = require("jest-expo/web/jest-preset");

const transform = { "\\.[jt]sx?$": ["babel-jest", { presets: ["babel-preset-expo"] }] };

/**
 * Three worlds: the app's code as the browser runs it, the local services in plain Node, and the
 * production build in a real browser (see tests/support/harness.ts).
 */
module.exports = {
  projects: [
    {
      displayName: "app",
      preset: "jest-expo/web",
      roots: ["<rootDir>/src"],
      setupFiles: ["<rootDir>/scripts/jest/browser.ts"],
      setupFilesAfterEnv: ["<rootDir>/scripts/jest/language.ts"],
      // This package comes as modules only.
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
        pattern.replace("(?!(", "(?!(@noble|"),
      ),
      moduleNameMapper: { "\\.woff2$": "<rootDir>/scripts/jest/asset.ts" },
    },
    {
      displayName: "services",
      testEnvironment: "node",
      roots: ["<rootDir>/services"],
      transform,
    },
    {
      displayName: "browser",
      testEnvironment: "node",
      roots: ["<rootDir>/tests"],
      setupFilesAfterEnv: ["<rootDir>/scripts/jest/slow.ts"],
      transform,
    },
  ],
};
