import type { ViewProps } from "react-native";

export type RestingViewProps = ViewProps & { isResting: boolean };
