import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PersonalizedNewsFilters } from "@/core/model/user";
import { InputModal } from "@/design/components/InputModal/InputModal";
import { Modalbutton } from "@/design/components/Modalbutton/Modalbutton";
import { Metrics } from "@/design/metrics";
import { ProfileTestIds } from "@/design/testIds/profile";
import { i18n } from "@/design/texts/i18n";
import { FILTERS } from "../../model/personalizedNewsFilters";
import { type FilterProps, FilterRows } from "./FilterRows";

const ids = ProfileTestIds.personalizedNews;
const ICON_SIZE = 25;

function describe(filters: PersonalizedNewsFilters): string {
  const chosen = FILTERS.filter((filter) => filters[filter]);
  if (!chosen.length) return i18n.t("profile.personalizedNews.filter.empty");
  if (chosen.length === FILTERS.length)
    return i18n.t("profile.personalizedNews.filter.allCategories");
  return chosen
    .map((filter) => i18n.t(`profile.personalizedNews.filter.${filter}.short`))
    .join(", ");
}

/** The dialog for filtering the personalized news on phones. Changes apply only when saved. */
export function MobileFilter({ filters, onChange, navigateToKeywords }: FilterProps) {
  const [isOpen, setOpen] = useState(false);
  const [edited, setEdited] = useState(filters);
  const leadsToKeywords = useRef(false);

  const close = (toKeywords: boolean) => {
    leadsToKeywords.current = toKeywords;
    setOpen(false);
  };
  return (
    <View style={styles.bar}>
      <Modalbutton
        title={describe(filters)}
        onPress={() => setOpen(true)}
        testID={ids.modalButton}
      />
      <InputModal
        isVisible={isOpen}
        setVisibleFalse={() => close(false)}
        onModalHide={() => {
          if (leadsToKeywords.current) navigateToKeywords();
          leadsToKeywords.current = false;
        }}
        title={i18n.t("profile.personalizedNews.filter.header")}
        saveItem={() => {
          onChange(edited);
          close(false);
        }}
        childViewStyle={styles.rows}
        testID={ids.mobile.filter.inputModel}
      >
        <FilterRows
          filters={edited}
          onChange={setEdited}
          navigateToKeywords={() => close(true)}
          iconSize={ICON_SIZE}
        />
      </InputModal>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: Metrics.baseMargin },
  rows: { paddingHorizontal: Metrics.baseMargin, marginBottom: Metrics.baseMargin },
});
