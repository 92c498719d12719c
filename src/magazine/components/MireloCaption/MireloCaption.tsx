import { Metrics } from "@/design/metrics";
import { evenTitle } from "@/design/theme/evenLines";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { HtmlRenderer } from "@/teasers/components/HtmlRenderer/HtmlRenderer";

const text = { ...evenTitle, lineHeight: 20, textAlign: "center" } as const;
const box = { marginTop: Metrics.margins.small, marginHorizontal: Metrics.phoneContentMargin };

/** Gives a caption in plain text the same look. */
export const captionStyle = { ...text, ...box };

/** What a picture shows and who made it, in the editors' markup. */
export function MireloCaption({ html }: { html?: string }) {
  const { italic5 } = mireloTextStyles(useTheme().mireloTheme);
  return (
    <HtmlRenderer html={html} baseFontStyle={{ ...italic5, ...text }} selectable style={box} />
  );
}
