import { type ReactNode, useLayoutEffect } from "react";
import { useSelector } from "react-redux";
import { BuildConfig } from "@/core/config/buildConfig";
import { type ConfigurationState, getApiVersion } from "@/core/state/configuration";
import { splash } from "@/platform/system/splash";
import { UpdateComponent } from "./components/UpdateComponent/UpdateComponent";

/** False as well when either side names no version. */
const selectIsApiVersionValid = (state: { configuration: ConfigurationState }): boolean =>
  Number(getApiVersion(state)) <= Number.parseInt(BuildConfig.API_VERSION, 10);

/** Lets the app through as long as the server speaks with this version of it. */
export function AppStateContainer({ children }: { children: ReactNode }) {
  const isApiVersionValid = useSelector(selectIsApiVersionValid);
  // In the frame that shows the app, not after it.
  useLayoutEffect(splash.hide, []);
  return isApiVersionValid ? children : <UpdateComponent />;
}
