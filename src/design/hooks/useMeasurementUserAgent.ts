import { useEffect, useState } from "react";
import { getUserAgent } from "@/core/config/buildConfig";
import { onUserAgent } from "@/platform/vendors/audienceMeasurement";

/** The agent that web views send: the measuring kit's, after the app's own when asked. */
export function useMeasurementUserAgent(withAppAgent: boolean): string {
  const [agent, setAgent] = useState("");
  useEffect(() => onUserAgent(setAgent), []);
  return withAppAgent ? `${getUserAgent()} ${agent}` : agent;
}
