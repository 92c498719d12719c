import { useEffect, useRef } from "react";
import { leaveTurn, takeTurn } from "../../views/video/onlyOne";
import { sandboxOf } from "../../views/webView/sandbox";
import { LISTEN, LISTEN_AGAIN, PAUSE, PLAYING, readInfo } from "./messages";
import { playerAddress } from "./playerAddress";
import type { YouTubePlayerProps } from "./types";

/** YouTube's embedded player. It never plays together with the podcast or another video. */
export function YouTubePlayer({ videoId, start, title, height }: YouTubePlayerProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = playerAddress(videoId, start);

  useEffect(() => {
    const post = (message: string) => frame.current?.contentWindow?.postMessage(message, "*");
    const player = { pause: () => post(PAUSE) };
    const asking = setInterval(post, LISTEN_AGAIN, LISTEN);
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      clearInterval(asking);
      if (readInfo(data).playerState === PLAYING) takeTurn(player);
    };
    window.addEventListener("message", receive);
    return () => {
      window.removeEventListener("message", receive);
      clearInterval(asking);
      leaveTurn(player);
    };
  }, []);

  return (
    <iframe
      ref={frame}
      src={uri}
      title={title}
      sandbox={sandboxOf({ uri })}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      style={{ width: "100%", height, border: 0 }}
    />
  );
}
