import {
  ActivityIndicator,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid, isIos } from "@/core/config/buildConfig";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { ToolbarTestIds } from "../../testIds/toolbar";
import { Colors } from "../../theme/colors";
import { FontClass } from "../../theme/FontClass";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { RetryingImage } from "../RetryingImage/RetryingImage";
import { StyledText } from "../StyledText/StyledText";

const IMAGE_SIZE = 25;
const { base, xsmall, xlarge } = Metrics.margins;
/** A toolbar's title may wrap to a second line only when the reader has enlarged the text. */
const MAX_LINES = device.fontScale > 1 ? 2 : 1;

export type ToolbarButton = {
  icon: IconName;
  iconSize?: number;
  /** On Android, the toolbar button shows this image instead of its icon. */
  image?: ImageRequireSource;
  /** The button's label for screen readers. */
  label: string;
  onPress: () => void;
  /**
   * Replaces the button's icon with a spinner and ignores presses. The button stays mounted, so
   * that it keeps the keyboard focus.
   */
  indicateActivity?: boolean;
};

type ToolbarProps = {
  title?: string;
  titleFontStyle?: FontClass;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  alignTitle?: "start" | "center" | "end";
  left?: ToolbarButton;
  rightButtons?: readonly ToolbarButton[];
  buttonStyle?: StyleProp<ViewStyle>;
  showShadow?: boolean;
  toolbarColors?: { backgroundColor: string; color: string };
  /** Positions the toolbar over the screen's content instead of above it. */
  float?: boolean;
  /** The style of the toolbar's background. */
  style?: StyleProp<ViewStyle>;
  headerContent?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders the bar at the top of detail screens. */
export function Toolbar({
  title,
  titleFontStyle = FontClass.UiH1White,
  titleStyle,
  titleContainerStyle,
  alignTitle = "center",
  left,
  rightButtons = [],
  buttonStyle,
  showShadow = true,
  toolbarColors,
  float = false,
  style,
  headerContent,
  testID = "",
}: ToolbarProps) {
  const { background } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const color = toolbarColors?.color ?? Colors.white;
  const button = { color, style: [showShadow && styles.shadow, buttonStyle] };
  return (
    <View style={[float && styles.float, isIos() && { paddingTop: top }]}>
      <View
        style={[
          StyleSheet.absoluteFill,
          style,
          { backgroundColor: toolbarColors?.backgroundColor ?? background },
        ]}
      />
      <View style={[styles.content, headerContent]}>
        {left && <BarButton {...left} {...button} testID={testID + ToolbarTestIds.leftButton} />}
        {title && (
          <View style={[titlePlaces[alignTitle], titleContainerStyle]}>
            <StyledText
              role="heading"
              fontClass={titleFontStyle}
              numberOfLines={alignTitle === "center" ? 1 : MAX_LINES}
              selectable={false}
              color={toolbarColors?.color}
              style={[titleTexts[alignTitle], titleStyle]}
              testID={testID + ToolbarTestIds.title}
            >
              {title}
            </StyledText>
          </View>
        )}
        <View style={styles.right}>
          {rightButtons.map((right, index) => (
            <BarButton
              // biome-ignore lint/suspicious/noArrayIndexKey: the index key keeps a button mounted and focused when its icon changes
              key={index}
              {...right}
              {...button}
              testID={testID + ToolbarTestIds.rightButton + index}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

type BarButtonProps = ToolbarButton & {
  color: string;
  style: StyleProp<ViewStyle>;
  testID: string;
};

function BarButton({
  icon,
  iconSize,
  image,
  label,
  onPress,
  indicateActivity,
  color,
  style,
  testID,
}: BarButtonProps) {
  return (
    <Touchable
      role="button"
      aria-label={label}
      aria-busy={indicateActivity}
      onPress={indicateActivity ? undefined : onPress}
      style={[styles.button, style]}
      testID={testID}
    >
      {indicateActivity ? (
        <ActivityIndicator size={iconSize ?? "small"} color={color} aria-hidden />
      ) : image && isAndroid() ? (
        <RetryingImage source={image} style={styles.image} />
      ) : (
        <Icon name={icon} size={iconSize} color={color} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  float: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
  content: { flexDirection: "row", alignItems: "center", paddingHorizontal: xsmall },
  right: { flexGrow: 1, flexDirection: "row", justifyContent: "flex-end" },
  button: {
    height: 30 + 2 * base,
    paddingHorizontal: xsmall,
    paddingVertical: base,
    alignItems: "center",
    justifyContent: "center",
  },
  shadow: {
    shadowColor: Colors.black,
    shadowOpacity: 0.56,
    shadowRadius: 2,
    shadowOffset: { width: 0, height: 1 },
    elevation: 1,
  },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
});

const titlePlaces = StyleSheet.create({
  start: { flexShrink: 1, flexGrow: 1, alignItems: "flex-start" },
  // The toolbar's title is positioned absolutely, so that it stays centred between any buttons.
  center: {
    position: "absolute",
    left: 20 + xlarge,
    right: 20 + xlarge,
    top: base,
    pointerEvents: "none",
  },
  end: { flexShrink: 1, flexGrow: 1, alignItems: "flex-end" },
});

const titleTexts = StyleSheet.create({
  start: { textAlign: "left" },
  center: { textAlign: "center" },
  end: { textAlign: "right" },
});
