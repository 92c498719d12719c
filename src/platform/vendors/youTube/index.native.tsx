import { useEffect, useRef, useState } from "react";
import { Platform, View } from "react-native";
import { leaveTurn, takeTurn } from "../../views/video/onlyOne";
import { WebView } from "../../views/webView";
import type { LoadedPage } from "../../views/webView/types";
import { LISTEN, LISTEN_AGAIN, PAUSE, PLAYING, readInfo } from "./messages";
import { playerAddress } from "./playerAddress";
import type { YouTubePlayerProps } from "./types";

const PAUSE_VIDEO = `frames[0].postMessage('${PAUSE}', "*");`;

/**
 * Pauses the video when nobody can see the page any more. On Android the page must do this itself,
 * because React Native neither changes views nor sends them commands in the background. iOS pauses
 * the video itself.
 */
const PAUSE_OUT_OF_SIGHT = `
document.addEventListener("visibilitychange", function () {
  if (document.hidden) ${PAUSE_VIDEO}
});`;

/**
 * YouTube's player must be embedded in a web page, so this HTML wraps it and forwards its messages
 * to the app.
 */
const page = (address: string) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body{margin:0;background:#000}iframe{width:100vw;height:100vh;border:0}</style>
<iframe src="${address.replaceAll("&", "&amp;")}" allow="autoplay; encrypted-media" allowfullscreen></iframe>
<script>
var asking = setInterval(function () { frames[0].postMessage('${LISTEN}', "*"); }, ${LISTEN_AGAIN});
addEventListener("message", function (event) {
  if (event.source !== frames[0]) return;
  clearInterval(asking);
  ReactNativeWebView.postMessage(String(event.data));
});${Platform.OS === "android" ? PAUSE_OUT_OF_SIGHT : ""}
</script>`;

/** YouTube's embedded player. It never plays together with the podcast or another video. */
export function YouTubePlayer({ videoId, start, title, height, onLink }: YouTubePlayerProps) {
  const loaded = useRef<LoadedPage>(null);
  const [player] = useState(() => ({
    // Loading the page anew would end the video's full screen, and leave the phone free to turn.
    pause: () => loaded.current?.injectJavaScript(PAUSE_VIDEO),
  }));
  useEffect(() => () => leaveTurn(player), [player]);

  const receive = (message: string) => {
    if (readInfo(message).playerState === PLAYING) takeTurn(player);
  };
  return (
    // The web view fills this view. Its own height would not count inside a box of fixed height.
    <View style={{ height }}>
      <WebView
        ref={(view) => {
          loaded.current = view;
        }}
        source={{ html: page(playerAddress(videoId, start)) }}
        title={title}
        onMessage={receive}
        onLink={onLink}
        scrollEnabled={false}
      />
    </View>
  );
}
