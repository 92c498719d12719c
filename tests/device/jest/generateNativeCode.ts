import { execFileSync } from "node:child_process";
import type { ExportedConfig } from "expo/config-plugins";

const TEMPLATE = "node_modules/expo/template.tgz";

const FILES = {
  MainActivity: "android/app/src/main/java/com/helloworld/MainActivity.kt",
  MainApplication: "android/app/src/main/java/com/helloworld/MainApplication.kt",
  AppDelegate: "ios/HelloWorld/AppDelegate.swift",
};

type Project = { modResults: { contents: string } };
type Change = (project: Project & { modRequest: object }) => Promise<Project>;
type Changes = Record<"android" | "ios", Record<string, Change>>;

/**
 * Returns the Kotlin and Swift that the app adds to Expo's template, so that the stand-ins do what the
 * native project does.
 */
export async function generateNativeCode(config: ExportedConfig): Promise<typeof FILES> {
  const { android, ios } = config.mods as Changes;
  const generate = async (change: Change, file: string) => {
    const contents = execFileSync("tar", ["xzOf", TEMPLATE, `package/${file}`], {
      encoding: "utf8",
    });
    return (await change({ modRequest: {}, modResults: { contents } })).modResults.contents;
  };
  return {
    MainActivity: await generate(android.mainActivity, FILES.MainActivity),
    MainApplication: await generate(android.mainApplication, FILES.MainApplication),
    AppDelegate: await generate(ios.appDelegate, FILES.AppDelegate),
  };
}
