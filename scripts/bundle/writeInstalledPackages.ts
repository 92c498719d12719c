import { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { PackageRecord, PackageRecords } from "../../src/settings/model/packageLicense";

const TARGET = "src/settings/screens/Licenses/installedPackages.js";
const LICENSE = /^(licen[cs]e|copying)\b/i;
const SHORT_GITHUB = /^(?:github:)?([\w.-]+\/[\w.-]+)$/;

type Person = { name?: string; email?: string };
type Manifest = {
  name: string;
  version: string;
  private?: boolean;
  license?: unknown;
  licenses?: unknown;
  repository?: string | { url?: string };
  author?: string | Person;
  homepage?: unknown;
};

const text = (value: unknown) => (typeof value === "string" && value ? value : undefined);

/**
 * Returns a package's licence as text. Older packages give it as an object, or give several
 * licences as an array.
 */
function readLicense(value: unknown): string | undefined {
  if (Array.isArray(value)) return value.map(readLicense).filter(Boolean).join(" OR ") || undefined;
  return text(value) ?? text((value as { type?: unknown } | undefined)?.type);
}

/** Returns the repository's web URL, from any of the forms that package.json allows. */
function readRepository(value: Manifest["repository"]): string | undefined {
  const address = text(typeof value === "object" ? value?.url : value);
  const short = address && SHORT_GITHUB.exec(address)?.[1];
  if (short) return `https://github.com/${short}`;
  return address
    ?.replace(/^git\+/, "")
    .replace(/^(?:git|ssh|http):\/\/(?:git@)?/, "https://")
    .replace(/^git@([^:/]+):/, "https://$1/")
    .replace(/\/tree\/.*$/, "")
    .replace(/[/#]+$/, "")
    .replace(/\.git$/, "");
}

function readAuthor(author: Manifest["author"]): Person {
  if (typeof author !== "string") return author ?? {};
  const [, name, email] = /^([^<(]*)(?:<([^>]*)>)?/.exec(author) ?? [];
  return { name: name.trim(), email };
}

function describe(folder: string): [key: string, record: PackageRecord] {
  const manifest: Manifest = JSON.parse(readFileSync(join(folder, "package.json"), "utf8"));
  const { name, version, author, homepage, license, licenses } = manifest;
  const publisher = readAuthor(author);
  const file = readdirSync(folder).find((entry) => LICENSE.test(entry));
  return [
    // The build metadata after a "+" is removed from the version.
    `${name}@${version.replace(/\+.*/, "")}`,
    {
      licenses: readLicense(license ?? licenses),
      repository: readRepository(manifest.repository),
      publisher: text(publisher.name),
      email: text(publisher.email),
      url: text(homepage),
      licenseFile: file && `node_modules/${name}/${file}`,
      private: manifest.private || undefined,
    },
  ];
}

/** Lists the app itself and all its installed packages, except development dependencies. */
export function listInstalledPackages(root: string): PackageRecords {
  const lock = readFileSync(join(root, "node_modules/.package-lock.json"), "utf8");
  const installed: Record<string, { dev?: boolean; devOptional?: boolean }> =
    JSON.parse(lock).packages;
  const folders = Object.entries(installed)
    .filter(
      ([folder, { dev, devOptional }]) => !dev && !devOptional && existsSync(join(root, folder)),
    )
    .map(([folder]) => join(root, folder));
  const byName = ([one]: [string, unknown], [other]: [string, unknown]) =>
    one.replace("@", "").localeCompare(other.replace("@", ""), "en");
  return Object.fromEntries([root, ...folders].map(describe).sort(byName));
}

/**
 * Writes the list of installed packages and their licences to a file, if the list has changed.
 * metro.config.js calls this function when Metro starts.
 */
export function writeInstalledPackages(root: string): void {
  const target = join(root, TARGET);
  const list = JSON.stringify(listInstalledPackages(root), null, 1);
  const content = `export const installedPackages = ${list};\n`;
  if (existsSync(target) && readFileSync(target, "utf8") === content) return;
  // The file that lists the installed packages is replaced atomically, because another build may be
  // reading it.
  const draft = `${target}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, target);
}
