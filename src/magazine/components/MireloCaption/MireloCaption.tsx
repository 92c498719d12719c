import { Metrics } from "@/design/metrics";
import { evenTitle } from "@/design/theme/evenLines";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { HtmlRenderer } from "@/teasers/components/HtmlRenderer/HtmlRenderer";

/** What a picture shows and who made it, in the editors' markup. */
export function MireloCaption({ html }: { html?: string }) {
  const { italic5 } = mireloTextStyles(useTheme().mireloTheme);
  return (
    <HtmlRenderer
      html={html}
      baseFontStyle={{ ...italic5, ...evenTitle, lineHeight: 20, textAlign: "center" }}
      selectable
      style={{ marginTop: Metrics.margins.small, marginHorizontal: Metrics.phoneContentMargin }}
    />
  );
}
