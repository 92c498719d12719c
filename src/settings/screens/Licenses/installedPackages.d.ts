import type { PackageRecords } from "../../model/packageLicense";

/** Written by the build, see scripts/bundle/writeInstalledPackages.ts. */
export const installedPackages: PackageRecords;
