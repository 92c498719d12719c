import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { i18n } from "../../texts/i18n";
import { spoken } from "../../texts/spoken";
import { Colors } from "../../theme/colors";
import { Fonts } from "../../theme/fonts";
import { Icons } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { AboveKeyboard } from "../AboveKeyboard/AboveKeyboard";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";
import { SlideAnimation } from "./SlideAnimation";
import { withNetInfo } from "./withNetInfo";

/** The distance by which the offline message slides down when it is hidden. */
const HIDDEN = 100;
const DURATION = 200;
/** A message without a refresh button slides away after this many milliseconds. */
const SHORT_STAY = 5000;

type OfflineMessageBoxProps = {
  onRefresh?: () => unknown;
  /** Whether the message appears when the connection is lost, and leaves when it is back. */
  useNetInfo?: boolean;
  /** The message to show for a failure other than being offline. */
  failure?: string;
  isConnected: boolean;
};

/**
 * Shows an offline message with a refresh button over the screen. The message slides away during
 * the refresh, and slides back if the refresh fails.
 */
export const OfflineMessageBox = withNetInfo(function OfflineMessageBox({
  onRefresh,
  useNetInfo = false,
  failure,
  isConnected,
}: OfflineMessageBoxProps) {
  const { background } = useTheme().mainTheme.colors;
  const [slide] = useState(() => new SlideAnimation({ start: 0, end: HIDDEN, duration: DURATION }));
  const [isShown, setShown] = useState(!useNetInfo);
  const [wasConnected, setWasConnected] = useState(isConnected);
  if (isConnected !== wasConnected) {
    setWasConnected(isConnected);
    if (useNetInfo) setShown(!isConnected);
  }

  const leavesAlone = !onRefresh && !useNetInfo;
  useEffect(() => {
    if (!leavesAlone) return;
    const timer = setTimeout(() => setShown(false), SHORT_STAY);
    return () => clearTimeout(timer);
  }, [leavesAlone]);

  useEffect(() => {
    if (isShown) slide.slideIn();
    else slide.slideOut();
  }, [isShown, slide]);

  const refresh = async () => {
    setShown(false);
    const isOver = new Promise((resolve) => setTimeout(resolve, 2 * DURATION));
    await Promise.allSettled([onRefresh?.(), isOver]);
    if (!useNetInfo) setShown(true);
  };
  const isOutOfReach = useNetInfo && !isShown;
  return (
    <AboveKeyboard>
      <Animated.View
        aria-hidden={isOutOfReach}
        style={[styles.box, { transform: [{ translateY: slide.getSlide() }] }]}
      >
        <View role="status" style={[styles.message, { backgroundColor: background }]}>
          <Icon name={failure ? Icons.Warning : Icons.Wifi} color={Colors.inactiveWhite} />
          <View style={styles.texts}>
            <StyledText color={Colors.white} selectable={false} style={styles.title}>
              {failure ?? i18n.t("offlineBox.title")}
            </StyledText>
            {!failure && (
              <StyledText color={Colors.white} selectable={false} style={styles.description}>
                {i18n.t("offlineBox.description")}
              </StyledText>
            )}
          </View>
        </View>
        {onRefresh && (
          <Touchable
            role="button"
            aria-label={spoken("refresh")}
            onPress={refresh}
            tabIndex={isOutOfReach ? -1 : 0}
            pressedOpacity={0.2}
            style={[styles.button, { backgroundColor: background }]}
          >
            <Icon name={Icons.Refresh} />
          </Touchable>
        )}
      </Animated.View>
    </AboveKeyboard>
  );
});

const sans = Fonts.type.textSans;

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    bottom: Metrics.margins.xsmall,
    left: Metrics.margins.xsmall,
    right: Metrics.margins.xsmall,
    flexDirection: "row",
    gap: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.inactiveWhite,
    opacity: 0.9,
  },
  message: {
    flex: 5,
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.small,
    padding: Metrics.margins.small,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontFamily: sans.bold, fontSize: Fonts.size.medium },
  description: { fontFamily: sans.regular, fontSize: Fonts.size.tiny },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
});
