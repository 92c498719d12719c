import { BuildConfig } from "@/core/config/buildConfig";
import { useReducedMotion } from "@/design/hooks/useReducedMotion";

/** Milliseconds before a line starts to move, and again at each end. */
export const REST = 1000;
/** The speed of the moving text in points per second. */
export const SPEED = 30;

/** Returns whether long text may scroll. Scrolling is off in tests and with reduced motion. */
export const useTicks = () => !useReducedMotion() && BuildConfig.IS_TEST_ENV !== "true";
