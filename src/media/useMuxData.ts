import { useSelector } from "react-redux";
import { muxConsentEnabled } from "@/analytics/state/consent";
import type { Video } from "@/content/model/media/Video";
import { BuildConfig } from "@/core/config/buildConfig";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { selectUserDetails } from "@/core/state/user";
import { device } from "@/platform/system/device";
import { consent } from "@/platform/vendors/consent";
import { monitorVideo } from "@/platform/vendors/videoMonitoring";
import type { VideoPlayer } from "@/platform/views/video";

/** Returns a function that attaches Mux analytics to a video player once consent is known. */
export function useMuxData(
  { videoId, title = "" }: Video,
  pageType: "article" | "carousel_home",
  isMainAsset = false,
): (player: VideoPlayer) => void {
  // React Compiler supports no getters.
  "use no memo";
  const { urn } = useSelector(selectUserDetails);

  return async (player) => {
    let isDestroyed = false;
    player.on("destroy", () => {
      isDestroyed = true;
    });
    let isAllowed = await muxConsentEnabled();
    if (isDestroyed) return;
    // The reader can give or withdraw consent to Mux video analytics while the video player is
    // mounted.
    const unsubscribe = consent.onChange(async () => {
      isAllowed = await muxConsentEnabled();
    });
    player.on("destroy", unsubscribe);
    const stop = monitorVideo(player, {
      debug: __DEV__,
      data: {
        env_key: BuildConfig.MUX_KEY,
        get viewer_user_id() {
          return isAllowed ? String(extractIdFromUrn(urn)) : device.uniqueId;
        },
        page_type: pageType,
        video_id: videoId,
        video_title: title,
        video_content_type: isMainAsset ? "main asset" : "other",
      },
    });
    player.on("destroy", stop);
  };
}
