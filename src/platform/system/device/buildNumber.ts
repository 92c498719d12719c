/** A browser build is known by the mark in the name of its script; development has none. */
const script = Array.from(document.scripts, ({ src }) => /\/index-(\w{8})\w*\.js/.exec(src)?.[1]);

export const buildNumber = script.find(Boolean) ?? "development";
