import { Directory, Paths } from "expo-file-system";

/**
 * Whether the app has just been installed and starts for the first time. Its databases are created
 * during that start, and stay until the app is deleted.
 */
export const isNewInstallation = !new Directory(Paths.document, "SQLite").exists;
