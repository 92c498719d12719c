import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { webPage } from "../../model/webPage";
import { AutoHeightWebView } from "../AutoHeightWebView/AutoHeightWebView";
import { filterHtml } from "./filterHtml";

type HtmlCellProps = {
  html: string;
  maxWidth: number;
  /** The text colour that is used where the editor's HTML snippet sets none. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Renders an editor's HTML snippet as an item in a news feed. */
export const HtmlCell = ({ html, maxWidth, color = "black", containerStyle }: HtmlCellProps) => (
  <View style={[containerStyle, styles.box, { width: maxWidth }]}>
    <AutoHeightWebView
      source={{ html: webPage(filterHtml(html, maxWidth), `padding:0;margin:0;color:${color}`) }}
      title={i18n.t("pages.news")}
      scrollEnabled={false}
      style={{ width: maxWidth }}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    maxWidth: "100%",
    marginBottom: Metrics.margins.large,
    alignSelf: "center",
  },
});
