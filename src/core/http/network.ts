import { onlineManager } from "@tanstack/react-query";

let isReported = true;

/**
 * Takes the device's report of whether it has a network. While there is none, TanStack Query holds
 * the requests of all queries back.
 */
export function reportNetwork(isOnline: boolean): void {
  isReported = isOnline;
  onlineManager.setOnline(isOnline);
}

/**
 * Sends the request of a query even if the device reports no network. Readers who press a retry or
 * refresh button may know better.
 */
export async function sendAnyway<Result>(request: () => Result): Promise<Awaited<Result>> {
  onlineManager.setOnline(true);
  try {
    return await request();
  } finally {
    onlineManager.setOnline(isReported);
  }
}
