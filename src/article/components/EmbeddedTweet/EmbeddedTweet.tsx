import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { getTweet, type TwitterState, tweetFetch } from "@/content/state/twitter";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { useTheme } from "@/design/theme/useTheme";
import { LazyPlace } from "@/platform/views/lazyPlace";
import { AutoHeightWebView } from "@/teasers/components/AutoHeightWebView/AutoHeightWebView";
import { tweetPage } from "./tweetPage";

const USUAL_HEIGHT = 484;

type EmbeddedTweetProps = {
  id: string;
  /** The background colour of the page around the tweet, if it is not the default one. */
  backgroundColor?: string;
  /** Called when the embedded tweet changes its height. */
  onLoad?: () => void;
};

/** Shows a tweet in a web view, using the social network's own embed HTML. */
export function EmbeddedTweet({ id, backgroundColor, onLoad }: EmbeddedTweetProps) {
  const dispatch = useDispatch();
  const html = useSelector((state: { twitter: TwitterState }) => getTweet(state, id));
  const { colors } = useTheme().mainTheme;
  const isDark = useIsDarkmode();
  const isSettled = useFinishAnimations();
  useEffect(() => {
    dispatch(tweetFetch(id));
  }, [id, dispatch]);

  return (
    <View style={styles.box}>
      <LazyPlace ahead={1}>
        {isSettled && html ? (
          <AutoHeightWebView
            source={{ html: tweetPage(html, isDark, backgroundColor ?? colors.screen) }}
            title="Tweet"
            defaultHeight={USUAL_HEIGHT}
            onLoad={onLoad}
            scrollEnabled={false}
          />
        ) : (
          <ActivityIndicator color={colors.primary} aria-label={spoken("loading")} />
        )}
      </LazyPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginVertical: Metrics.baseMargin, marginHorizontal: Metrics.margins.xsmall },
});
