import { StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { Touchable } from "@/platform/views/touchable";

/** The floating button that appears over the timeline when newer articles are available. */
export const NewPostsButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="button" onPress={onPress} pressedOpacity={0.2} style={styles.pill}>
    <Icon name={Icons.ArrowLoadMore} size={14} color={Colors.gray_01} />
    <StyledText
      fontClass={FontClass.UiLabel3}
      color={Colors.gray_01}
      selectable={false}
      style={styles.text}
    >
      {i18n.t("news.newPosts")}
    </StyledText>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    ...shadow,
    shadowOpacity: 0.3,
    shadowRadius: 6,
    elevation: 6,
    position: "absolute",
    top: Metrics.margins.xlarge,
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.xsmall,
    minHeight: 32,
    paddingHorizontal: Metrics.baseMargin,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  text: { textTransform: "uppercase" },
});
