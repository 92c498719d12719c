import { type RouteProp, useRoute } from "@react-navigation/native";
import type { RootRoutes } from "@/navigation/model/routes";
import { FetchedVideo } from "../../components/VideoPlayer/FetchedVideo";

/** Plays the single video that a link points to. */
export function SingleVideo() {
  const { videoId } = useRoute<RouteProp<RootRoutes, "SingleVideo">>().params;
  return <FetchedVideo videoId={videoId} />;
}
