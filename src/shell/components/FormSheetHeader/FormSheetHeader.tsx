import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";

/** The header of a modal form, with a close button. */
export function FormSheetHeader({
  navigation,
  options,
}: Pick<NativeStackHeaderProps, "navigation" | "options">) {
  const { inset2, text } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const isDark = useIsDarkmode();
  return (
    <View style={{ backgroundColor: inset2, paddingTop: isIos() ? 0 : top }}>
      {/* On Android the header extends behind the status bar. On iOS the form is a lower card. */}
      {!isIos() && <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />}
      <View style={styles.row}>
        <StyledText role="heading" fontClass={FontClass.UiH2} style={styles.title}>
          {options.title}
        </StyledText>
        <Touchable
          role="button"
          aria-label={spoken("close")}
          onPress={navigation.goBack}
          hitSlop={Metrics.margins.small}
          style={styles.close}
        >
          <Icon name={Icons.Close} size={Metrics.icons.small} color={text.uiH2} />
        </Touchable>
      </View>
    </View>
  );
}

const { base } = Metrics.margins;

const styles = StyleSheet.create({
  row: { justifyContent: "center" },
  title: {
    paddingVertical: base,
    paddingHorizontal: base + Metrics.icons.medium,
    textAlign: "center",
  },
  close: { position: "absolute", right: base },
});
