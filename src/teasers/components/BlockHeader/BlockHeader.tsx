import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { TitleHeaderCta } from "../TitleHeaderCta/TitleHeaderCta";

type BlockHeaderProps = Omit<ComponentProps<typeof TitleHeaderCta>, "style"> & {
  subtitle?: string;
};

/** The header of a home page block, with a brand-coloured line above the title. */
export function BlockHeader({
  subtitle,
  titleFontClass = FontClass.Segment24Bold,
  ...header
}: BlockHeaderProps) {
  const { textBrand, textPrimary } = useTheme().mainTheme.colors;
  return (
    <View style={styles.box}>
      <View style={[styles.rule, { backgroundColor: textBrand }]} />
      <TitleHeaderCta titleColor={textBrand} titleFontClass={titleFontClass} {...header} />
      {subtitle && (
        <StyledText fontClass={FontClass.BodyRegular16} color={textPrimary} style={styles.subtitle}>
          {subtitle}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Metrics.baseMargin, paddingBottom: Metrics.margins.small },
  subtitle: { marginTop: Metrics.margins.small },
  rule: { height: 2, marginBottom: Metrics.margins.small },
});
