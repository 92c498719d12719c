import { StyleSheet } from "react-native";
import { Card } from "@/design/components/Card/Card";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { type IconName, Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import type { Link } from "@/platform/views/touchable";

const LARGE_ICON = 64;

type HelpCardButtonProps = Link & {
  label: string;
  iconName?: IconName;
  center?: boolean;
};

export function HelpCardButton({ label, href, onPress, iconName, center }: HelpCardButtonProps) {
  const { cardIcon, icon, text } = useTheme().mainTheme.colors;
  const isRow = !iconName && !center;
  return (
    <Card
      href={href}
      onPress={onPress}
      style={[styles.card, iconName && styles.tile, isRow && styles.row]}
    >
      {iconName && (
        <Icon name={iconName} size={LARGE_ICON} color={cardIcon} style={styles.largeIcon} />
      )}
      <StyledText
        fontClass={FontClass.UiCell2b}
        color={text.uiCell1}
        selectable={false}
        style={isRow ? styles.rowLabel : styles.label}
      >
        {label}
      </StyledText>
      {isRow && <Icon name={Icons.ChevronRight} size={16} color={icon} />}
    </Card>
  );
}

const { small, xsmall, large } = Metrics.margins;

const styles = StyleSheet.create({
  card: { paddingHorizontal: small },
  tile: { flexGrow: 1, justifyContent: "flex-start", paddingBottom: large },
  row: { flexDirection: "row", alignItems: "center" },
  largeIcon: { alignSelf: "center", marginBottom: xsmall },
  label: { textAlign: "center" },
  rowLabel: { flex: 1, marginRight: xsmall },
});
