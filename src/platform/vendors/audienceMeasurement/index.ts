import { device } from "../../system/device";

/**
 * Stands in for the measuring vendor's kit, which names the agent that web pages inside the app
 * must carry. The kit may answer late, and more than once.
 */
export function onUserAgent(callback: (agent: string) => void): void {
  queueMicrotask(() => callback(`audience/1.0 (${device.bundleId})`));
}
