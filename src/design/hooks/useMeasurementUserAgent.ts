import { useEffect, useState } from "react";
import { getUserAgent } from "@/core/config/buildConfig";
import { onMeasurementUserAgentResolve } from "@/platform/vendors/audienceMeasurement";

/**
 * Returns the User-Agent string that the audience measurement SDK requires in web views. With
 * `withAppAgent`, the app's own User-Agent string is put in front of it.
 */
export function useMeasurementUserAgent(withAppAgent: boolean): string {
  const [agent, setAgent] = useState("");
  useEffect(() => onMeasurementUserAgentResolve(setAgent), []);
  return withAppAgent ? `${getUserAgent()} ${agent}` : agent;
}
