import { type RouteProp, useRoute } from "@react-navigation/native";
import type { RootRoutes } from "@/navigation/model/routes";
import { ImagesModal } from "../../components/ImagesModal/ImagesModal";

/** A gallery of the images that are passed in the route params. */
export function ImagesScreen() {
  const { images, index = 0, hidePagination } = useRoute<RouteProp<RootRoutes, "Images">>().params;
  return (
    <ImagesModal images={images} initialPage={Math.max(0, index)} hidePagination={hidePagination} />
  );
}
