import type { ComponentType } from "react";
import { useOnline } from "@/core/useOnline";

type Connection = { isConnected: boolean };

/** Tells a component whether the device has a connection. */
export function withNetInfo<Props extends Connection>(Component: ComponentType<Props>) {
  return function Connected(props: Omit<Props, keyof Connection>) {
    return <Component {...(props as Props)} isConnected={useOnline()} />;
  };
}
