import type { PackageRecords } from "../../model/packageLicense";

/**
 * The build generates the list of installed packages in scripts/bundle/writeInstalledPackages.ts.
 */
export const installedPackages: PackageRecords;
