import { useEffect, useState } from "react";
import { getUserAgent } from "@/core/config/buildConfig";
import { onUserAgent } from "@/platform/vendors/audienceMeasurement";

/**
 * Returns the audience measurement SDK's user agent for web views, optionally after the app's own.
 */
export function useMeasurementUserAgent(withAppAgent: boolean): string {
  const [agent, setAgent] = useState("");
  useEffect(() => onUserAgent(setAgent), []);
  return withAppAgent ? `${getUserAgent()} ${agent}` : agent;
}
