import { BuildConfig } from "@/core/config/buildConfig";
import { useReducedMotion } from "@/design/hooks/useReducedMotion";

/** Milliseconds before a line starts to move, and again at each end. */
export const REST = 1000;
/** Points a second. */
export const SPEED = 30;

/** Whether lines may move: some readers, and all tests, want them still. */
export const useTicks = () => !useReducedMotion() && BuildConfig.IS_TEST_ENV !== "true";
