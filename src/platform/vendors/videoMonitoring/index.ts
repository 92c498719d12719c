import { serviceValue } from "../../system/buildConfig";
import { listenTo } from "../../views/video/listenTo";
import type { VideoPlayer } from "../../views/video/types";
import { request } from "../request";

/** The metadata that the monitoring service records with a video view. */
type VideoMonitoringData = {
  readonly env_key: string;
  readonly viewer_user_id: string;
  readonly page_type: string;
  readonly video_id: string;
  readonly video_title: string;
  readonly video_content_type: string;
};

type VideoMonitoringOptions = {
  /** Writes each video quality report to the console. */
  readonly debug: boolean;
  readonly data: VideoMonitoringData;
};

/** Reports playback quality until the returned function is called. Times are in milliseconds. */
export function monitorVideo(
  player: VideoPlayer,
  { debug, data }: VideoMonitoringOptions,
): () => void {
  let askedAt: number | undefined;
  let playingSince: number | undefined;
  let stalledAt: number | undefined;
  let hasStarted = false;
  const view = { startup: 0, watched: 0, stalls: 0, stalled: 0 };

  const report = (event: string) => {
    const json = { event, ...data, position: player.currentTime, ...view };
    if (debug) console.debug("Video monitoring", json);
    request(`${serviceValue("monitoringUrl")}/videos`, {
      method: "POST",
      keepalive: true,
      json,
    }).catch(() => undefined);
  };
  const rest = () => {
    if (playingSince !== undefined) view.watched += Date.now() - playingSince;
    playingSince = undefined;
  };

  const end = listenTo(player, {
    play() {
      askedAt ??= Date.now();
    },
    playing() {
      const now = Date.now();
      playingSince ??= now;
      if (stalledAt !== undefined) view.stalled += now - stalledAt;
      stalledAt = undefined;
      if (hasStarted) return;
      hasStarted = true;
      view.startup = now - (askedAt ?? now);
      report("start");
    },
    waiting() {
      // Buffering after a seek is not reported as a stall of the video.
      if (!hasStarted || player.seeking || stalledAt !== undefined) return;
      rest();
      stalledAt = Date.now();
      view.stalls += 1;
    },
    pause: rest,
    error: () => report("error"),
  });
  return () => {
    rest();
    if (hasStarted) report("end");
    end();
  };
}
