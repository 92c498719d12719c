import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { TitleHeaderCta } from "../TitleHeaderCta/TitleHeaderCta";

/** Opens a part of the home page: a rule in the brand's colour, and the part's name under it. */
export function BlockHeader({
  titleFontClass = FontClass.Segment24Bold,
  ...header
}: Omit<ComponentProps<typeof TitleHeaderCta>, "style">) {
  const { textBrand } = useTheme().mainTheme.colors;
  return (
    <View style={styles.box}>
      <View style={[styles.rule, { backgroundColor: textBrand }]} />
      <TitleHeaderCta titleColor={textBrand} titleFontClass={titleFontClass} {...header} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Metrics.baseMargin, paddingBottom: Metrics.margins.small },
  rule: { height: 2, marginBottom: Metrics.margins.small },
});
