import type { RouteProp } from "@react-navigation/native";
import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import { Loader } from "@/design/components/Loader/Loader";
import type { RootRoutes } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";

/**
 * Opens the number in a link as an article. That of a live blog ends at the blog's page on the
 * website, which the reader's page shows for whatever the app cannot load.
 */
export function BlogOrArticleScreen() {
  const { id, source, transitionType } = useRoute<RouteProp<RootRoutes, "BlogOrArticle">>().params;
  useEffect(() => {
    NavigationService.replace("Article", {
      urn: appendArticleTypeToUrn(id, UrnType.ARTICLE),
      isStandAloneArticle: true,
      source,
      action: transitionType,
    });
  }, [id, source, transitionType]);
  return <Loader />;
}
