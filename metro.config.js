const { join } = require("node:path");
const { FileStore } = require("@expo/metro/metro-cache");
const { getDefaultConfig } = require("expo/metro-config");
require("tsx/cjs"); // This hook lets the last import below be TypeScript.
const { compileOnArrival } = require("./scripts/bundle/compileOnArrival");
const { keepFirstLoadSmall } = require("./scripts/bundle/keepFirstLoadSmall");
const { writeInstalledPackages } = require("./scripts/bundle/writeInstalledPackages");

writeInstalledPackages(__dirname);

// The browser build is tree-shaken, and its exports are plain values instead of getters.
if (process.argv.includes("web")) {
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = "1";
  process.env.EXPO_UNSTABLE_TREE_SHAKING = "1";
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS = "0";
}

const config = getDefaultConfig(__dirname);
// Metro's cache holds absolute paths, so two checkouts on one machine must not share it.
config.cacheStores = [new FileStore({ root: join(__dirname, "node_modules/.cache/metro") })];
// The browser loads its fonts as WOFF2.
config.resolver.assetExts.push("woff2");
config.transformer.minifierPath = require.resolve("./scripts/bundle/minify");
// In the browser build, a module runs when it is first used, because startup needs few modules.
// Only the entry file's imports run in order, because they set up what all other modules need.
const inlineRequires = { blockList: { [require.resolve("./index.ts")]: true } };
config.transformer.getTransformOptions = async (_entries, { dev, platform }) => ({
  transform: platform === "web" && !dev ? { inlineRequires } : {},
});

keepFirstLoadSmall([
  "src/shell/navigators/RootNavigator.tsx",
  "src/news/screens/NewsOverview/NewsOverviewScreen.tsx",
]);

compileOnArrival(config.serializer);

module.exports = config;
