import { device } from "../../system/device";

/**
 * Stands in for the audience measurement SDK, which provides the user agent for web views. The SDK
 * may call back late, and more than once.
 */
export function onMeasurementUserAgentResolve(callback: (agent: string) => void): void {
  queueMicrotask(() => callback(`audience/1.0 (${device.bundleId})`));
}
