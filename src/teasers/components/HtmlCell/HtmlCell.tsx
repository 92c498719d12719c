import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { pageTextScale } from "@/platform/webView";
import { scalePageText } from "../../model/scalePageText";
import { AutoHeightWebView } from "../AutoHeightWebView/AutoHeightWebView";
import { filterHtml } from "./filterHtml";

const page = (snippet: string, color: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="initial-scale=1,maximum-scale=1,minimum-scale=1,user-scalable=no">
</head>
<body style="padding:0;margin:0;color:${color}">${snippet}</body>
</html>`;

type HtmlCellProps = {
  html: string;
  maxWidth: number;
  /** Of text for which the snippet itself names none. */
  color?: string;
};

/** A snippet of the editors' own markup among the news. */
export const HtmlCell = ({ html, maxWidth, color = "black" }: HtmlCellProps) => (
  <View style={[styles.box, { width: maxWidth }]}>
    <AutoHeightWebView
      source={{ html: page(scalePageText(filterHtml(html, maxWidth), pageTextScale), color) }}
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
