import { lazy } from "react";

/** Loaded like the page will be for which it stands. */
export const Coming = lazy(() =>
  import("../screens/Coming/Coming").then((module) => ({ default: module.Coming })),
);
