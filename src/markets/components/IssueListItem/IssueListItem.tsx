import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { StockProgression } from "@/content/model/issue/StockProgression";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberString, numberStringPercentage } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { SwipeTouchableWithoutFeedback } from "@/teasers/components/SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import { getStockColor, getStockIconName } from "../../model/stockColors";
import { quoteColumns } from "../StockMarketIssueListItem/quoteColumns";

const COLUMN_WIDTH = 80;
const ids = TestIds.issueListItem;

type IssueListItemProps = {
  urn: string;
  name: string;
  dayChangePercentage?: number;
  progression: StockProgression;
  lastPrice?: number;
  /** Whether the row has a column with the last price. */
  showPreviousClose?: boolean;
  index: number;
  onPress: (urn: string) => void;
  /** The prefix of the test ids of all elements in a security's row. */
  testID?: string;
};

/**
 * Renders a security with its day change. The row is memoised because each poll replaces all
 * quotes.
 */
export const IssueListItem = memo(function IssueListItem({
  urn,
  name,
  dayChangePercentage,
  progression,
  lastPrice,
  showPreviousClose = false,
  index,
  onPress,
  testID = "",
}: IssueListItemProps) {
  const { mainTheme } = useTheme();
  const color = getStockColor(progression, mainTheme);
  const icon = getStockIconName(progression);
  return (
    <SwipeTouchableWithoutFeedback
      onPress={() => onPress(urn)}
      style={[quoteColumns.row, styles.row]}
      testID={testID + ids.button + index}
    >
      <StyledText
        fontClass={FontClass.UiCell1b}
        numberOfLines={1}
        selectable={false}
        style={quoteColumns.name}
        testID={testID + ids.name + index}
      >
        {name}
      </StyledText>
      {showPreviousClose && (
        <StyledText
          fontClass={FontClass.UiCell3}
          selectable={false}
          style={[quoteColumns.digits, styles.price]}
        >
          {numberString(lastPrice)}
        </StyledText>
      )}
      <View style={styles.change}>
        {icon && (
          <Icon
            name={icon}
            size={Metrics.icons.tiny}
            color={color}
            testID={testID + ids.icon + index}
          />
        )}
        <StyledText
          fontClass={FontClass.UiValueSmall}
          color={color}
          selectable={false}
          style={quoteColumns.digits}
          testID={testID + ids.dayChangePercentage + index}
        >
          {numberStringPercentage(dayChangePercentage)}
        </StyledText>
      </View>
    </SwipeTouchableWithoutFeedback>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 3.5 * Metrics.baseMargin * device.fontScale,
    paddingHorizontal: Metrics.baseMargin,
  },
  change: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 2,
    minWidth: COLUMN_WIDTH,
  },
  price: { minWidth: COLUMN_WIDTH, textAlign: "right" },
});
