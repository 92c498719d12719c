import { type RouteProp, useRoute } from "@react-navigation/native";
import { createContext, use, useState } from "react";
import { i18n } from "@/design/texts/i18n";
import type { Routes } from "@/navigation/model/routes";
import { MagazineFrame } from "../../components/MagazineFrame/MagazineFrame";
import { MagazineTabs } from "../../components/MagazineTabs/MagazineTabs";
import { MireloGuideSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { TopicFeed } from "../../components/TopicFeed/TopicFeed";
import { guideTracking } from "../../model/feedTracking";
import { type GuideChapter, MireloGuideCategories, yearsOf } from "../../model/guides";
import { MireloGuideCategoryHeader } from "./MireloGuideCategoryHeader";

const TAB_HEIGHT = 35;

/**
 * Provides the chapters of the selected year's food or travel guide. Each chapter's tab reads its
 * topic from this context, because the tab can stay mounted when the year changes.
 */
const Chapters = createContext<readonly GuideChapter[]>([]);

/** Shows the food or travel guide that the route names. */
export function MireloGuideScreen() {
  const { mireloGuideCategory: name } = useRoute<RouteProp<Routes, "MireloGuide">>().params;
  const years = yearsOf(name);
  const [year, setYear] = useState(years[years.length - 1]);
  const chapters: readonly GuideChapter[] = MireloGuideCategories[name][year];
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
      <Chapters value={chapters}>
        <MagazineTabs
          height={TAB_HEIGHT}
          tabs={chapters.map(({ name: tab, label }) => ({
            name: tab,
            title: typeof label === "string" ? label : i18n.t(label.key),
            component: MireloGuideCategoryContainer,
          }))}
        />
      </Chapters>
    </MagazineFrame>
  );
}

function MireloGuideCategoryContainer() {
  const { name } = useRoute();
  const chapter = use(Chapters).find((each) => each.name === name);
  return (
    chapter && (
      <TopicFeed
        taxonomyUrn={chapter.taxonomyUrn}
        category={name}
        tracking={guideTracking}
        skeleton={<MireloGuideSkeletonLoader />}
        isPlain
        keepsAds
      />
    )
  );
}
