import type { Parts } from "./types";

/** Devices show their own start picture. */
export function keepLastPage(_parts: Parts): void {}

export function forgetLastPage(): void {}
