import { createContext, type RefCallback } from "react";
import type { View } from "react-native";

/** Cells register their text views here, so that their list can keep its scroll position. */
export const PlaceContext = createContext<RefCallback<View> | undefined>(undefined);
