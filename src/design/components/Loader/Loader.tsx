import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { spoken } from "../../texts/spoken";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { StyledText } from "../StyledText/StyledText";

type LoaderProps = {
  backgroundColor?: string;
  description?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Renders a spinner that fills its parent while content loads. */
export function Loader({ backgroundColor, description, iconColor, style }: LoaderProps) {
  const { colors } = useTheme().mainTheme;
  return (
    <View style={[styles.box, { backgroundColor: backgroundColor || colors.screen }, style]}>
      <ActivityIndicator
        size="large"
        color={iconColor || colors.primaryBackgroundToWhite}
        aria-label={description || spoken("loading")}
      />
      {description && (
        <StyledText fontClass={FontClass.UiLabel1} style={styles.description}>
          {description}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: "center", justifyContent: "center" },
  description: { margin: Metrics.baseMargin, textAlign: "center" },
});
