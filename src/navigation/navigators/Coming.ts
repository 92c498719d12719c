import { Screen } from "../components/Screen/Screen";
import { lazyScreen } from "./lazyScreen";

const load = () => import("../screens/Coming/Coming");

/** Loaded like the page will be for which it stands. */
export const Coming = lazyScreen(load, "Coming");

/** The same for a page that covers the tabs. */
export const ComingScreen = lazyScreen(load, "ComingScreen", Screen);
