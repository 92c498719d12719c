/** The build number is the hash in the bundle's file name; a development build has none. */
const script = Array.from(document.scripts, ({ src }) => /\/index-(\w{8})\w*\.js/.exec(src)?.[1]);

export const buildNumber = script.find(Boolean) ?? "development";
