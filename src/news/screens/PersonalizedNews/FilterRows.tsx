import type { PersonalizedNewsFilters } from "@/core/model/user";
import { Checkbox } from "@/design/components/Checkbox/Checkbox";
import { TestIds } from "@/design/testIds/kit";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import { addressOf } from "@/navigation/links/screenAddresses";
import { FILTERS } from "../../model/personalizedNewsFilters";

const ids = TestIds.profile.personalizedNews;
const testIds = {
  keywords: ids.keywords,
  portfolio: ids.wallet,
  watchlist: ids.watchlist,
  recommended: ids.recommended,
};

export type FilterProps = {
  filters: PersonalizedNewsFilters;
  onChange: (filters: PersonalizedNewsFilters) => void;
  navigateToKeywords: () => void;
};

/** Renders a checkbox for each personalized news source. Recommendations cannot be turned off. */
export function FilterRows({
  filters,
  onChange,
  navigateToKeywords,
  iconSize,
}: FilterProps & { iconSize: number }) {
  return FILTERS.map((filter) => (
    <Checkbox
      key={filter}
      valueKey={filter}
      value={filters[filter]}
      onValueChange={(key, value) => onChange({ ...filters, [key]: value })}
      disabled={filter === "recommended"}
      label={i18n.t(`profile.personalizedNews.filter.${filter}.label`)}
      subLabel={i18n.t(`profile.personalizedNews.filter.${filter}.subLabel`)}
      iconName={filter === "keywords" ? Icons.Settings : undefined}
      iconSize={iconSize}
      keywordsHref={addressOf("Keywords")}
      navigateToKeywords={navigateToKeywords}
      testID={testIds[filter]}
    />
  ));
}
