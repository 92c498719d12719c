import type { ReactNode } from "react";

/** Returns the texts unchanged on iOS and Android, which translate no apps. */
export const separateTexts = (parts: readonly ReactNode[]): ReactNode => parts;
