import type { PresentationMode } from "./types";

/** Safari on a phone shows only the video itself full screen, with its own controls. */
type SafariVideo = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

const ignore = () => undefined;

/** Switches a video between inline, full-screen and picture-in-picture playback. */
export function openStage(
  frame: HTMLElement,
  video: SafariVideo,
  onChange: (mode: PresentationMode) => void,
) {
  let isFull = false;
  const update = () => {
    const isSmall = document.pictureInPictureElement === video;
    const isFullscreen = isFull || document.fullscreenElement === frame;
    onChange(isSmall ? "picture-in-picture" : isFullscreen ? "fullscreen" : "inline");
  };
  const onSafariFull = ({ type }: Event) => {
    isFull = type === "webkitbeginfullscreen";
    update();
  };
  const listeners = [
    [document, "fullscreenchange", update],
    [video, "enterpictureinpicture", update],
    [video, "leavepictureinpicture", update],
    [video, "webkitbeginfullscreen", onSafariFull],
    [video, "webkitendfullscreen", onSafariFull],
  ] as const;
  for (const [target, event, listener] of listeners) target.addEventListener(event, listener);

  const leaveSmall = async () => {
    if (document.pictureInPictureElement) await document.exitPictureInPicture();
  };
  const leaveFull = async () => {
    if (document.fullscreenElement) await document.exitFullscreen();
  };
  const moves: Record<PresentationMode, () => Promise<unknown>> = {
    async fullscreen() {
      // Full screen is requested first, because browsers allow it only right after a click or tap.
      if (frame.requestFullscreen) await frame.requestFullscreen();
      else video.webkitEnterFullscreen?.();
      await leaveSmall();
    },
    async "picture-in-picture"() {
      await video.requestPictureInPicture();
      await leaveFull();
    },
    inline: () => Promise.all([leaveSmall(), leaveFull()]),
  };

  return {
    /**
     * Switches the video to inline, full-screen or picture-in-picture playback, unless the browser
     * refuses.
     */
    present: (mode: PresentationMode) => void moves[mode]().catch(ignore),
    close() {
      for (const [target, event, listener] of listeners)
        target.removeEventListener(event, listener);
      moves.inline().catch(ignore);
    },
  };
}
