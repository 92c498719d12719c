import { StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { walkedByArrows } from "@/platform/browser/keyboard";
import { Touchable } from "@/platform/views/touchable";
import { IssueSearchType } from "../../model/IssueSearchType";

const TEXTS = {
  [IssueSearchType.SHARE]: "wallet.search.shares",
  [IssueSearchType.FUND]: "wallet.search.funds",
  [IssueSearchType.OPTION]: "wallet.search.options",
} as const;

type IssueSearchHeaderProps = {
  /** The security types in display order, each with its number of results. */
  counts: readonly (readonly [IssueSearchType, number])[];
  activeSearchType: IssueSearchType;
  setActiveSearchType: (type: IssueSearchType) => void;
};

/** Renders the tabs that choose which type of security is listed. */
export function IssueSearchHeader({
  counts,
  activeSearchType,
  setActiveSearchType,
}: IssueSearchHeaderProps) {
  const { separator, primaryUiElement, inset2, text } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.bar, { borderColor: separator }]}>
      <View role="tablist" {...walkedByArrows} style={styles.pills}>
        {counts.map(([type, count]) => {
          const isActive = type === activeSearchType;
          const choose = () => setActiveSearchType(type);
          return (
            <Touchable
              key={type}
              role="tab"
              aria-selected={isActive}
              onPress={choose}
              style={[styles.pill, { backgroundColor: isActive ? primaryUiElement : inset2 }]}
            >
              <StyledText
                fontClass={FontClass.UiBody2b}
                color={isActive ? Colors.white : text.uiBody2b}
                selectable={false}
              >
                {`${i18n.t(TEXTS[type])} (${count})`}
              </StyledText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { base, small, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1 },
  pills: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: xsmall,
    ...readableColumn,
    paddingVertical: small,
    paddingHorizontal: base,
  },
  pill: { paddingHorizontal: small, paddingVertical: xsmall, borderRadius: 20 },
});
