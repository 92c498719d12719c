import { useRoute } from "@react-navigation/native";
import { MireloSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { TopicFeed } from "../../components/TopicFeed/TopicFeed";
import { MireloTaxonomyUrn } from "../../model/categories";
import { categoryTracking } from "../../model/feedTracking";

/** The articles of the category that names the tab. */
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
