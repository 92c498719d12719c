import { useState } from "react";
import type { Outcome } from "@/core/load/loadState";

/**
 * Returns whether the request has been answered since the page opened. This stays true while the
 * request is repeated, as long as the page holds the answer. Otherwise the page would flicker, and
 * analytics would count each refresh as a page view.
 */
export function useAnswered(outcome: Outcome, isHeld: boolean): boolean {
  const [wasAnswered, setAnswered] = useState(false);
  const isAnswered = isHeld && (wasAnswered || outcome === "answered");
  if (isAnswered !== wasAnswered) setAnswered(isAnswered);
  return isAnswered;
}
