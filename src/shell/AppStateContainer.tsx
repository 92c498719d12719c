import { type ReactNode, useLayoutEffect } from "react";
import { useSelector } from "react-redux";
import { BuildConfig } from "@/core/config/buildConfig";
import { type ConfigurationState, getApiVersion } from "@/core/state/configuration";
import { splash } from "@/platform/system/splash";
import { UpdateComponent } from "./components/UpdateComponent/UpdateComponent";

/** Whether the app supports the server's API version; false if either version is missing. */
const selectIsApiVersionValid = (state: { configuration: ConfigurationState }): boolean =>
  Number(getApiVersion(state)) <= Number.parseInt(BuildConfig.API_VERSION, 10);

/** Renders the app, or the update screen if the server's API version is too new. */
export function AppStateContainer({ children }: { children: ReactNode }) {
  const isApiVersionValid = useSelector(selectIsApiVersionValid);
  // A layout effect hides the splash screen in the same frame that shows the app.
  useLayoutEffect(splash.hide, []);
  return isApiVersionValid ? children : <UpdateComponent />;
}
