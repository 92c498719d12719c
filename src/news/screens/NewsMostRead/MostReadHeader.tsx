import { StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";

export function MostReadHeader() {
  const { inset2 } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.band, { backgroundColor: inset2 }]}>
      <StyledText
        role="heading"
        fontClass={FontClass.UiBody2b}
        style={styles.title}
        testID={NewsTestIds.mostRead.title}
      >
        {i18n.t("news.mostRead.label")}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.margins.small },
  title: { textTransform: "uppercase" },
});
