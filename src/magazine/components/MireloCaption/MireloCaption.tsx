import { Metrics } from "@/design/metrics";
import { evenTitle } from "@/design/theme/evenLines";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { HtmlRenderer } from "@/teasers/components/HtmlRenderer/HtmlRenderer";

const text = { ...evenTitle, lineHeight: 20, textAlign: "center" } as const;
const box = { marginTop: Metrics.margins.small, marginHorizontal: Metrics.phoneContentMargin };

/** This style makes a plain-text caption look like an HTML caption. */
export const captionStyle = { ...text, ...box };

/** Renders an image's caption and credit from HTML. */
export function MireloCaption({ html }: { html?: string }) {
  const { italic5 } = mireloTextStyles(useTheme().mireloTheme);
  return (
    <HtmlRenderer html={html} baseFontStyle={{ ...italic5, ...text }} selectable style={box} />
  );
}
