const { getDefaultConfig } = require("expo/metro-config");
const { keepFirstLoadSmall } = require("./scripts/bundle/keepFirstLoadSmall");

const config = getDefaultConfig(__dirname);
// The browser's fonts.
config.resolver.assetExts.push("woff2");
config.transformer.minifierPath = require.resolve("./scripts/bundle/minify");
keepFirstLoadSmall([
  "src/navigation/navigators/RootNavigator.tsx",
  "src/news/screens/NewsOverview/NewsOverviewScreen.tsx",
]);

module.exports = config;
