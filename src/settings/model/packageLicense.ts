const GITHUB = "github.com";
const RAW_FILES = "https://raw.githubusercontent.com";
const PACKAGE = /^[a-z0-9\-_./@]+(@[a-z0-9\-_.]+)?$/i;

/** The data that the build records about one installed package. */
export type PackageRecord = {
  licenses?: string;
  repository?: string;
  publisher?: string;
  email?: string;
  url?: string;
  /** The path of the licence file, relative to node_modules. */
  licenseFile?: string;
  private?: boolean;
};

/** Package records keyed by "name@version". */
export type PackageRecords = Readonly<Record<string, PackageRecord>>;

export type PackageLicense = Pick<PackageRecord, "url" | "repository" | "publisher" | "email"> & {
  packageName: string;
  version?: string;
  /** The URL of the package's licence text. */
  licenseUrl?: string;
};

export function getPackageInfo(key: string): { name: string; version?: string } {
  if (!PACKAGE.test(key)) throw new Error(`Invalid package string: ${key}`);
  const scope = key.startsWith("@") ? "@" : "";
  const [name, version] = key.slice(scope.length).split("@");
  return { name: scope + name, version };
}

/** Returns the GitHub URL of a licence file; `path` is relative to the package's folder. */
export function getGithubLicenseUrl(path?: string, repository?: string): string | undefined {
  const place = repository?.split(GITHUB)[1];
  return path && place ? `${RAW_FILES}${place}/master/${path}` : undefined;
}

export const listLicenses = (packages: PackageRecords): PackageLicense[] =>
  Object.entries(packages).map(([key, { url, repository, publisher, email, licenseFile }]) => {
    const { name, version } = getPackageInfo(key);
    const path = licenseFile?.replace(`node_modules/${name}/`, "");
    const licenseUrl = getGithubLicenseUrl(path, repository);
    return { packageName: name, version, url, repository, publisher, email, licenseUrl };
  });

/** Formats the name and email address of a package's publisher, either of which may be missing. */
export const describePublisher = ({ publisher, email }: PackageLicense): string =>
  email ? `${publisher ?? ""} <${email}>`.trim() : (publisher ?? "");
