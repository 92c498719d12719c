import { createContext, type ReactNode, use, useState } from "react";
import { useStore } from "react-redux";
import type { TokenState } from "../state/token";
import { createHttpClient, type HttpClient } from "./createHttpClient";

export const AxiosContext = createContext<HttpClient | undefined>(undefined);

/** Provides the shared HTTP client, which always reads the latest tokens from the store. */
export function AxiosProvider({ children }: { children: ReactNode }) {
  const store = useStore<{ token: TokenState }>();
  const [client] = useState(() => createHttpClient(store));
  return <AxiosContext value={client}>{children}</AxiosContext>;
}

export function useAxios(): HttpClient {
  const client = use(AxiosContext);
  if (!client) throw new Error("Requests need the AxiosProvider");
  return client;
}
