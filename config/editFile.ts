import type { ExpoConfig } from "expo/config";
import type { ConfigPlugin, Mod } from "expo/config-plugins";

/** Replaces a part of a generated file. Throws if Expo's template no longer has that part. */
export function replaceIn(contents: string, part: string, replacement: string): string {
  if (!contents.includes(part)) throw new Error(`Expo's template has no "${part}"`);
  return contents.replace(part, () => replacement);
}

/** Edits a generated source file, such as that of `withMainActivity`. */
export const editFile = <File extends { contents: string }>(
  withFile: ConfigPlugin<Mod<File>>,
  config: ExpoConfig,
  edit: (contents: string) => string,
): ExpoConfig =>
  withFile(config, (project) => {
    project.modResults.contents = edit(project.modResults.contents);
    return project;
  });

/** Inserts code after a part of a generated source file. */
export const insertAfter = <File extends { contents: string }>(
  withFile: ConfigPlugin<Mod<File>>,
  config: ExpoConfig,
  part: string,
  code: string,
): ExpoConfig => editFile(withFile, config, (contents) => replaceIn(contents, part, part + code));
