import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { DrawerTestIds } from "@/design/testIds/drawer";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { FirstEmoji } from "@/navigation/components/FirstEmoji/FirstEmoji";
import { type ScreenKey, screenKeyTypes } from "@/navigation/model/tabs";
import { type Link, Touchable } from "@/platform/views/touchable";

const { small, base } = Metrics.margins;

type RowProps = Partial<Link> & {
  title: string;
  testID?: string;
  /** The row's index in the drawer menu. An index above 0 is added to the row's test id. */
  index?: number;
  style?: StyleProp<ViewStyle>;
};

type CustomDrawerItemProps = RowProps & {
  keyId?: ScreenKey;
  isActive?: boolean;
  /** Whether pressing this row of the drawer menu opens a submenu. */
  subItem?: boolean;
};

function CustomDrawerItem({
  title,
  href,
  onPress,
  testID = "",
  index,
  keyId,
  isActive = false,
  subItem = false,
  style,
}: CustomDrawerItemProps) {
  const { primaryUiElement, grayIcon } = useTheme().mainTheme.colors;
  if (!title) return null;
  const ids = DrawerTestIds.drawerItem;
  const idOf = (part: string) => testID + part + (index || "");
  const emoji = keyId === screenKeyTypes.nodefeed ? i18n.t("news.newsNodefeed.emoji") : "";
  return (
    <Touchable
      role="link"
      aria-current={isActive ? "page" : undefined}
      href={href}
      onPress={onPress}
      style={[styles.row, style]}
      testID={idOf(ids.button)}
    >
      <View style={[styles.marker, isActive && { backgroundColor: primaryUiElement }]} />
      <View style={styles.title}>
        <StyledText
          fontClass={FontClass.UiCell1b}
          selectable={false}
          style={styles.shrinking}
          testID={idOf(ids.text)}
        >
          {title}
          {emoji && "  "}
        </StyledText>
        <FirstEmoji text={emoji} />
      </View>
      {subItem && (
        <Icon
          name={Icons.ChevronRight}
          color={grayIcon}
          size={Metrics.icons.small}
          testID={idOf(ids.icon)}
        />
      )}
    </Touchable>
  );
}

export { CustomDrawerItem as DrawerItem };

type DrawerMenuItemProps = RowProps & {
  subTitle?: string;
  thumbnail?: React.ComponentProps<typeof RetryingImage>["source"];
  thumbnailHeight?: number;
};

export function DrawerMenuItem({
  title,
  subTitle,
  thumbnail,
  thumbnailHeight = 0,
  href,
  onPress,
  testID = "",
  index,
  style,
}: DrawerMenuItemProps) {
  const { separator } = useTheme().mainTheme.colors;
  const ids = DrawerTestIds.menuItem;
  const idOf = (part: string) => testID + part + (index || "");
  return (
    <Touchable
      role="link"
      href={href}
      onPress={onPress}
      style={[styles.row, Boolean(subTitle) && [styles.line, { borderColor: separator }], style]}
      testID={idOf(ids.button)}
    >
      <View style={[styles.text, styles.menuText]}>
        <StyledText
          fontClass={FontClass.UiCell1b}
          numberOfLines={1}
          selectable={false}
          testID={idOf(ids.title)}
        >
          {title}
        </StyledText>
        {subTitle ? (
          <StyledText
            fontClass={FontClass.UiCell3}
            numberOfLines={1}
            selectable={false}
            testID={idOf(ids.subtitle)}
          >
            {subTitle}
          </StyledText>
        ) : null}
      </View>
      {thumbnail && (
        <RetryingImage
          source={thumbnail}
          resizeMode="contain"
          style={{ width: thumbnailHeight, height: thumbnailHeight, marginLeft: small }}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingRight: base,
    paddingVertical: small / 2,
  },
  marker: { width: 3, alignSelf: "stretch", marginRight: base - 3 },
  title: { flex: 1, flexDirection: "row", alignItems: "center" },
  shrinking: { flexShrink: 1 },
  text: { flex: 1 },
  menuText: { paddingLeft: base, gap: 2 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
});
