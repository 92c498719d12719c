import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { hasNativeDriver } from "@/platform/views/animation";
import { Touchable } from "@/platform/views/touchable";

const RISE = 16;

/**
 * Renders a hint that the reader can scroll down in the podcast player to read about the episode.
 */
export function TrackPlayerAbout({ onPress }: { onPress: () => void }) {
  const { secondaryIcon } = useTheme().mainTheme.colors;
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const rise = Animated.timing(progress, {
      toValue: 1,
      delay: 500,
      duration: 1000,
      isInteraction: false,
      useNativeDriver: hasNativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>
      <Touchable
        role="button"
        onPress={onPress}
        style={styles.button}
        testID={PodcastTestIds.fullPlayer.about}
      >
        <StyledText fontClass={FontClass.UiCell5} color={secondaryIcon} selectable={false}>
          {i18n.t("podcasts.about")}
        </StyledText>
        <Icon name={Icons.ChevronDown} size={25} color={secondaryIcon} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ button: { alignItems: "center", alignSelf: "center" } });
