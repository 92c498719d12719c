import { useRoute } from "@react-navigation/native";
import { MireloSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { TopicFeed } from "../../components/TopicFeed/TopicFeed";
import { MireloTaxonomyUrn } from "../../model/categories";
import { categoryTracking } from "../../model/feedTracking";

/** Lists the articles of the category whose name is the tab's route name. */
export function MireloCategoryScreen() {
  const name = useRoute().name as keyof typeof MireloTaxonomyUrn;
  return (
    <TopicFeed
      taxonomyUrn={MireloTaxonomyUrn[name]}
      category={name}
      tracking={categoryTracking}
      skeleton={<MireloSkeletonLoader />}
    />
  );
}
