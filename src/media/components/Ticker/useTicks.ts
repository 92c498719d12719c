import { BuildConfig } from "@/core/config/buildConfig";
import { useReducedMotion } from "@/design/hooks/useReducedMotion";

/**
 * Text that is too long to fit scrolls back and forth, and pauses this many milliseconds at each
 * end.
 */
export const REST = 1000;
/** The speed in points per second at which text that is too long to fit scrolls sideways. */
export const SPEED = 30;

/** Returns whether long text may scroll. Scrolling is off in tests and with reduced motion. */
export const useTicks = () => !useReducedMotion() && BuildConfig.IS_TEST_ENV !== "true";
