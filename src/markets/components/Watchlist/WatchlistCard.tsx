import { memo } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberStringPercentage } from "@/design/formats/numbers";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { ProfileTestIds } from "@/design/testIds/profile";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import type { IssueValue } from "../../model/IssueValue";
import { getStockColor } from "../../model/stockColors";

const ids = ProfileTestIds.watchlist;
const tileIds = TestIds.issueBox;

type WatchlistCardProps = {
  issueValues: readonly IssueValue[];
  onIssuePress: (urn: string) => void;
};

/** The watchlist as coloured tiles, four in a row. */
export function WatchlistCard({ issueValues, onIssuePress }: WatchlistCardProps) {
  const { screen } = useTheme().mainTheme.colors;
  return (
    <ScrollView style={{ backgroundColor: screen }} testID={ids.gridList}>
      <View style={styles.grid}>
        {issueValues.map(({ urn, ticker, dayChangePercentage, progression }, index) => (
          <IssueBox
            key={urn}
            urn={urn}
            name={ticker}
            dayChangePercentage={dayChangePercentage}
            progression={progression}
            index={index}
            onPress={onIssuePress}
          />
        ))}
      </View>
    </ScrollView>
  );
}

type IssueBoxProps = Pick<IssueValue, "urn" | "dayChangePercentage" | "progression"> & {
  name?: string;
  index: number;
  onPress: (urn: string) => void;
};

/** New quotes come for all issues at once: only changed tiles draw anew. */
const IssueBox = memo(function IssueBox({
  urn,
  name,
  dayChangePercentage,
  progression,
  index,
  onPress,
}: IssueBoxProps) {
  const { mainTheme } = useTheme();
  const isLight = useIsDarkmode() && progression === StockProgression.NONE;
  const color = isLight ? Colors.gray_00 : Colors.white;
  return (
    <View style={styles.cell}>
      <Pressable
        role="link"
        onPress={() => onPress(urn)}
        style={[styles.tile, { backgroundColor: getStockColor(progression, mainTheme) }]}
        testID={ids.issueBox + tileIds.button + index}
      >
        <StyledText
          fontClass={FontClass.UiStock2}
          color={color}
          numberOfLines={1}
          ellipsizeMode="clip"
          selectable={false}
          style={styles.name}
          testID={ids.issueBox + tileIds.name + index}
        >
          {name}
        </StyledText>
        <StyledText
          fontClass={FontClass.UiPercent}
          color={color}
          numberOfLines={1}
          selectable={false}
          testID={ids.issueBox + tileIds.dayChangePercentage + index}
        >
          {numberStringPercentage(dayChangePercentage, false, true)}
        </StyledText>
      </Pressable>
    </View>
  );
});

const GAP = 6;

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", padding: Metrics.baseMargin },
  cell: { width: "25%", padding: GAP },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    paddingTop: 10,
    paddingBottom: Metrics.baseMargin,
    paddingHorizontal: Metrics.margins.xsmall,
    borderRadius: Metrics.card.borderRadius,
  },
  name: { textTransform: "uppercase" },
});
