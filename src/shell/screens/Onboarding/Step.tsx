import type { ReactNode } from "react";
import { type ImageRequireSource, ScrollView, StyleSheet, View } from "react-native";
import type { SnowplowPage } from "@/analytics/model/pages";
import { Button, ButtonClass } from "@/design/components/Button/Button";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { Screen } from "@/navigation/components/Screen/Screen";
import { usePageView } from "@/navigation/usePageView";
import { Gradient } from "@/platform/views/gradient";
import { type Link, Touchable } from "@/platform/views/touchable";

export const HEADER_HEIGHT = 170;
const TABLET_TEXT_WIDTH = 375;
/**
 * The gradient stops that fade out the sides of the onboarding header image on a tablet, where the
 * image is narrower than the screen.
 */
const FADE = [0, 0.3, 0.7, 1] as const;

type StepProps = { page: SnowplowPage; headerImage: ImageRequireSource; children: ReactNode };

/** The layout that all onboarding steps share. */
export function Step({ page, headerImage, children }: StepProps) {
  usePageView(page, { isNonEditorialContent: true });
  return (
    <Screen hidePlayer hideNavigationBar>
      <ScrollView bounces={false} contentContainerStyle={styles.scroller}>
        <OnboardingHeaderComponent headerImage={headerImage} />
        <View style={styles.content}>{children}</View>
      </ScrollView>
    </Screen>
  );
}

function OnboardingHeaderComponent({ headerImage }: Pick<StepProps, "headerImage">) {
  const { colors, images } = useTheme().mainTheme;
  const clear = `${colors.background}00`;
  return (
    <View style={styles.header}>
      <View style={[styles.band, { backgroundColor: colors.background }]}>
        <RetryingImage
          source={images.onboarding.headerBackgroundGradient}
          resizeMode="stretch"
          style={styles.gradient}
        />
        {isTablet() && (
          <Gradient
            colors={[colors.background, clear, clear, colors.background]}
            locations={FADE}
            isAcross
            style={styles.gradient}
          />
        )}
      </View>
      <RetryingImage source={headerImage} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

export function StepButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { onboardingButtonColor } = useTheme().mainTheme.colors;
  return (
    <Button
      text={text}
      onPress={onPress}
      buttonClass={ButtonClass.Outline}
      borderColor={onboardingButtonColor}
      textColor={onboardingButtonColor}
      buttonStyle={styles.buttonLabel}
      style={styles.button}
    />
  );
}

type StepLinkProps = Link & { info: string; link: string };

/** A sentence that ends in a link; the reader may press anywhere on it. */
export function StepLink({ info, link, href, onPress }: StepLinkProps) {
  return (
    <Touchable role="link" href={href} hitSlop={Metrics.margins.small} onPress={onPress}>
      <StyledText fontClass={FontClass.UiBody2} selectable={false} style={styles.centred}>
        {info} <StyledText style={styles.link}>{link}</StyledText>
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 1 },
  content: {
    flexGrow: 1,
    alignSelf: "center",
    width: "100%",
    maxWidth: isTablet() ? TABLET_TEXT_WIDTH : undefined,
    padding: Metrics.margins.base,
    paddingTop: Metrics.margins.large,
    gap: Metrics.margins.base,
  },
  header: { height: HEADER_HEIGHT, alignItems: "center" },
  band: { width: "100%", height: 110, alignItems: "center", justifyContent: "flex-end" },
  gradient: {
    position: "absolute",
    bottom: 0,
    width: isTablet() ? Metrics.screenWidth / 2 : "100%",
    height: 90,
  },
  picture: { position: "absolute", top: 45, width: 136, height: 136 },
  button: { marginTop: "auto" },
  // The longest label fits on one line of a tablet's narrow column.
  buttonLabel: { paddingHorizontal: Metrics.margins.base },
  centred: { textAlign: "center" },
  link: { textDecorationLine: "underline" },
});
