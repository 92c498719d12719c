import { createContext, type RefCallback } from "react";
import type { View } from "react-native";

/** A list that keeps the reader's place gets to know the texts of its cells by it. */
export const PlaceContext = createContext<RefCallback<View> | undefined>(undefined);
