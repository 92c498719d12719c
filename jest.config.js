/** Two worlds: the app in its browser build, the local services in plain Node. */
module.exports = {
  projects: [
    {
      displayName: "app",
      preset: "jest-expo/web",
      roots: ["<rootDir>/src"],
      setupFiles: ["<rootDir>/scripts/jest/browser.ts"],
    },
    {
      displayName: "services",
      testEnvironment: "node",
      roots: ["<rootDir>/services", "<rootDir>/config", "<rootDir>/scripts"],
      transform: { "\\.[jt]sx?$": ["babel-jest", { presets: ["babel-preset-expo"] }] },
    },
  ],
};
