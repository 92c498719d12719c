import { useEffect, useRef } from "react";
import { useSelector } from "react-redux";
import { muxConsentEnabled } from "@/analytics/state/consent";
import type { Video } from "@/content/model/media/Video";
import { BuildConfig } from "@/core/config/buildConfig";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { selectUserDetails } from "@/core/state/user";
import { device } from "@/platform/system/device";
import { monitorVideo } from "@/platform/vendors/videoMonitoring";
import type { VideoPlayer } from "@/platform/views/video";

/** Gives the function that watches how well a player plays this video. */
export function useMuxData(
  { videoId, title = "" }: Video,
  pageType: "article" | "carousel_home",
  isMainAsset = false,
): (player: VideoPlayer) => void {
  const { urn } = useSelector(selectUserDetails);
  const viewer = useRef(device.uniqueId);
  const stop = useRef<() => void>(undefined);

  useEffect(() => {
    muxConsentEnabled().then((isAllowed) => {
      viewer.current = isAllowed ? String(extractIdFromUrn(urn)) : device.uniqueId;
    });
  }, [urn]);
  useEffect(() => () => stop.current?.(), []);

  return (player) => {
    stop.current?.();
    const end = monitorVideo(player, {
      debug: __DEV__,
      data: {
        env_key: BuildConfig.MUX_KEY,
        viewer_user_id: viewer.current,
        page_type: pageType,
        video_id: videoId,
        video_title: title,
        video_content_type: isMainAsset ? "main asset" : "other",
      },
    });
    stop.current = () => {
      stop.current = undefined;
      end();
    };
    player.on("destroy", () => stop.current?.());
  };
}
