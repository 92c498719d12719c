import { StyleSheet } from "react-native";
import { device } from "@/platform/system/device";

const CHANGE_WIDTH = 65;
/** Large text needs a line for the name and one for the figures. */
const isLarge = device.fontScale > 1.5;

/** The columns of all rows that show a quote, so that digits stand below each other. */
export const quoteColumns = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: "row",
    flexWrap: isLarge ? "wrap" : "nowrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "flex-end",
  },
  name: isLarge ? { width: "100%" } : { flex: 1, minWidth: 0 },
  digits: { fontVariant: ["tabular-nums"] },
  change: {
    // More than 100 % takes the room it needs.
    minWidth: CHANGE_WIDTH * device.fontScale,
    fontVariant: ["tabular-nums"],
    textAlign: "right",
  },
});
