import { StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { MarketTestIds } from "@/design/testIds/market";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { type Link, Touchable } from "@/platform/views/touchable";

const PRESSED = 0.7;
const ids = MarketTestIds.searchButton;

/** Renders a button that looks like a search field and opens the search. */
export function SearchButton(link: Link) {
  const { inset1, watchlistIconNonActive, icon } = useTheme().mainTheme.colors;
  return (
    <Touchable
      role="button"
      {...link}
      pressedOpacity={PRESSED}
      style={[styles.button, { backgroundColor: inset1, borderColor: watchlistIconNonActive }]}
      testID={ids.button}
    >
      <Icon name={Icons.Search} color={icon} style={styles.icon} testID={ids.icon} />
      <StyledText
        fontClass={FontClass.UiLabel1}
        selectable={false}
        style={styles.text}
        testID={ids.text}
      >
        {i18n.t("markets.search")}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.xsmall,
    padding: Metrics.margins.small,
    borderWidth: 0.5,
    borderRadius: Metrics.card.borderRadius,
  },
  icon: { opacity: 0.4 },
  text: { flexShrink: 1, textTransform: "uppercase" },
});
