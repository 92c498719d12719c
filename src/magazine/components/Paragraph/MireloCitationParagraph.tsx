import { StyleSheet } from "react-native";
import type { Citation } from "@/content/model/article/Embedded";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { evenTitle } from "@/design/theme/evenLines";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { MireloFrame } from "./MireloFrame";

/** A quotation in a large title font. */
export const MireloCitationParagraph = ({ citation }: { citation: Citation }) => (
  <MireloFrame role="figure" style={styles.box}>
    <MireloText fontClass={MireloFontClass.S4} style={[styles.quote, evenTitle]}>
      {citation.content}
    </MireloText>
    {[citation.author, citation.function].map(
      (line) =>
        line && (
          <MireloText key={line} fontClass={MireloFontClass.H6} style={styles.source}>
            {line}
          </MireloText>
        ),
    )}
  </MireloFrame>
);

const { base, large, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  box: { marginTop: base, marginBottom: large + base },
  quote: { marginBottom: xsmall, textAlign: "center" },
  source: { marginTop: xsmall, textAlign: "center" },
});
