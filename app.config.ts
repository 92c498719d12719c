import "tsx/cjs"; // lets the imports below be TypeScript
import { existsSync, readdirSync, readFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import { type Brand, settingsFor } from "./config/settings";
import type { Settings } from "./src/platform/system/buildConfig/types";

// BRAND picks the app, SERVICES the origin that a device reaches, SETTINGS a file with a release's
// own addresses and keys: { "build": {...}, "services": {...} }.
const brand: Brand = process.env.BRAND === "lumeo" ? "lumeo" : "vanta";
const local = settingsFor(brand, process.env.SERVICES ?? "http://localhost:4100");
const file = process.env.SETTINGS;
if (file && !existsSync(file)) throw new Error(`SETTINGS names no file: ${file}`);
const release: Partial<Settings> = file ? JSON.parse(readFileSync(file, "utf8")) : {};
// The video site's own, unless the release names another.
const player = file ? { youTubePlayerUrl: "" } : {};

const fontFolders = ["src/resources/fonts", "src/resources/icons"];
const fonts = fontFolders.flatMap((folder) =>
  readdirSync(folder)
    .filter((name) => name.endsWith(".ttf"))
    .map((name) => `./${folder}/${name}`),
);

const config: ExpoConfig = {
  name: local.build.NAME,
  slug: `corvane-${brand}`,
  version: "4.56.0",
  icon: `./src/resources/images/icon-${brand}.png`,
  // The second one leads back from the login pages.
  scheme: [brand, `com.corvane.${brand}.auth0`],
  userInterfaceStyle: "automatic",
  ios: { supportsTablet: true, bundleIdentifier: `com.corvane.${brand}` },
  android: { package: `com.corvane.${brand}` },
  web: { bundler: "metro", output: "single" },
  plugins: [
    "expo-secure-store",
    "expo-sqlite",
    ["expo-font", { fonts }],
    "expo-screen-orientation",
    ["expo-audio", { microphonePermission: false, recordAudioAndroid: false }],
    "expo-tracking-transparency",
    ["expo-video", { supportsPictureInPicture: true }],
  ],
  experiments: { reactCompiler: true },
  extra: {
    build: { ...local.build, ...release.build },
    services: { ...local.services, ...player, ...release.services },
  },
};

export default config;
