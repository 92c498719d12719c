import { ScrollView, StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { TableSidebar } from "@/design/components/TableSidebar/TableSidebar";
import { Metrics } from "@/design/metrics";
import { ProfileTestIds } from "@/design/testIds/profile";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { type FilterProps, FilterRows } from "./FilterRows";

const ids = ProfileTestIds.personalizedNews.tablet.sidebar;
const ICON_SIZE = 20;

/** The sidebar for filtering the personalized news on tablets. Changes apply immediately. */
export const TabletFilter = (props: FilterProps) => (
  <TableSidebar>
    <ScrollView scrollsToTop={false} contentContainerStyle={styles.content}>
      <StyledText role="heading" fontClass={FontClass.UiH2} testID={ids.title}>
        {i18n.t("profile.personalizedNews.filter.header")}
      </StyledText>
      <StyledText fontClass={FontClass.UiBody2} testID={ids.intro}>
        {i18n.t("profile.personalizedNews.filter.intro1")}
      </StyledText>
      <StyledText fontClass={FontClass.UiBody2} testID={ids.intro2}>
        {i18n.t("profile.personalizedNews.filter.intro2")}
      </StyledText>
      <FilterRows {...props} iconSize={ICON_SIZE} />
    </ScrollView>
  </TableSidebar>
);

const styles = StyleSheet.create({
  content: { padding: Metrics.baseMargin, gap: Metrics.baseMargin },
});
