import type { Ref } from "react";
import type { View, ViewProps } from "react-native";

export type HideableViewProps = ViewProps & { hidden: boolean; ref?: Ref<View> };

export type RestingViewProps = ViewProps & { isResting: boolean };
