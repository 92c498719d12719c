import { type RouteProp, useRoute } from "@react-navigation/native";
import { createContext, use, useState } from "react";
import { i18n } from "@/design/texts/i18n";
import type { Routes } from "@/navigation/model/routes";
import { MagazineFrame } from "../../components/MagazineFrame/MagazineFrame";
import { MagazineTabs } from "../../components/MagazineTabs/MagazineTabs";
import { MireloGuideSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { TopicFeed } from "../../components/TopicFeed/TopicFeed";
import { guideTracking } from "../../model/feedTracking";
import { MireloGuideCategories, MireloGuideTaxonomyUrn, yearsOf } from "../../model/guides";
import { MireloGuideCategoryHeader } from "./MireloGuideCategoryHeader";

const TAB_HEIGHT = 35;

/**
 * Provides the topics of the selected year's food or travel guide, by chapter. Each chapter's tab
 * reads its topic from this context, because the tab can stay mounted when the year changes.
 */
const Topics = createContext<Readonly<Record<string, string | undefined>>>({});

/** Shows the food or travel guide that the route names. */
export function MireloGuideScreen() {
  const { mireloGuideCategory: name } = useRoute<RouteProp<Routes, "MireloGuide">>().params;
  const years = yearsOf(name);
  const [year, setYear] = useState(years[years.length - 1]);
  const texts = `mirelo.guide.header.${name === "Food" ? "food" : "travel"}` as const;
  return (
    <MagazineFrame>
      <MireloGuideCategoryHeader
        title={i18n.t(`${texts}.title`)}
        description={i18n.t(`${texts}.${year}.description`)}
        year={year}
        values={years}
        onChangeFilter={setYear}
      />
      <Topics value={MireloGuideTaxonomyUrn[name][year]}>
        <MagazineTabs
          height={TAB_HEIGHT}
          tabs={Object.entries(MireloGuideCategories[name][year]).map(([tab, label]) => ({
            name: tab,
            title: typeof label === "string" ? label : i18n.t(label.key),
            component: MireloGuideCategoryContainer,
          }))}
        />
      </Topics>
    </MagazineFrame>
  );
}

function MireloGuideCategoryContainer() {
  const { name } = useRoute();
  const taxonomyUrn = use(Topics)[name];
  return (
    taxonomyUrn && (
      <TopicFeed
        taxonomyUrn={taxonomyUrn}
        category={name}
        tracking={guideTracking}
        skeleton={<MireloGuideSkeletonLoader />}
        isPlain
        keepsAds
      />
    )
  );
}
