import { type RouteProp, useRoute } from "@react-navigation/native";
import { ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { Fonts } from "@/design/theme/fonts";
import { Icons } from "@/design/theme/icons";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { useWatchlist } from "../../queries/useWatchlist";
import { BUTTON, UpdateWatchlistButton } from "./UpdateWatchlistButton";

const colors = Colors.updateWatchlist;
const PLACEHOLDERS = ["a", "b", "c", "d", "e", "f", "g", "h"];

/** Lets the reader add the securities mentioned in an article to the watchlist, or remove them. */
export function UpdateWatchlistScreen() {
  const { issues } = useRoute<RouteProp<RootRoutes, "UpdateWatchlist">>().params;
  useWatchlist({ refresh: true });
  const isReady = useFinishAnimations();
  return (
    <Screen backgroundColor={colors.background} hidePlayer hideActiveArticle>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <Icon name={Icons.StocksRaise} color={colors.title} style={styles.icon} />
        <StyledText role="heading" color={colors.title} style={styles.title}>
          {i18n.t("watchlist.fromArticle.title")}
        </StyledText>
        <StyledText color={colors.text} style={styles.description}>
          {i18n.t("watchlist.fromArticle.description")}
        </StyledText>
        <View style={styles.buttons}>
          {isReady
            ? issues.map((issue, index) => (
                <UpdateWatchlistButton key={issue.urn} issue={issue} index={index} />
              ))
            : PLACEHOLDERS.map((key) => <View key={key} style={styles.placeholder} />)}
        </View>
      </ScrollView>
    </Screen>
  );
}

const { baseMargin: base, margins } = Metrics;
const { openSans } = Fonts.type;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background },
  content: { alignItems: "center", padding: base },
  icon: { marginTop: 3 * base },
  title: { marginTop: margins.xlarge, fontFamily: openSans.bold, fontSize: Fonts.size.h1 },
  description: {
    marginTop: margins.xlarge,
    fontFamily: openSans.regular,
    fontSize: Fonts.size.h4,
    lineHeight: Fonts.lineHeight.regular,
    textAlign: "center",
  },
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: base,
    width: Metrics.screenWidth - 2 * base,
    marginTop: 2 * margins.xlarge,
  },
  placeholder: { ...BUTTON, backgroundColor: Colors.skeletonColorMarketShineOverlay },
});
