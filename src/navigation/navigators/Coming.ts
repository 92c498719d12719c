import { Fragment } from "react";
import { Screen } from "../components/Screen/Screen";
import { lazyScreen } from "./lazyScreen";

/** Loaded like the page will be for which it stands. */
export const Coming = lazyScreen(
  async () => ({ default: (await import("../screens/Coming/Coming")).Coming }),
  Fragment,
);

/** The same for a page that covers the tabs. */
export const ComingScreen = lazyScreen(
  async () => ({ default: (await import("../screens/Coming/Coming")).ComingScreen }),
  Screen,
);
