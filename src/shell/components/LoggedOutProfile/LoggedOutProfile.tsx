import { StyleSheet, View } from "react-native";
import { useAuthentication } from "@/core/useAuthentication";
import { Button } from "@/design/components/Button/Button";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { TabletAwareView } from "@/design/components/TabletAwareView/TabletAwareView";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { ProfileTestIds } from "@/design/testIds/profile";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";

const ids = ProfileTestIds.loggedOut;

/** Tells a logged-out reader what the profile section offers, and shows a login button. */
export function LoggedOutProfile() {
  const { images } = useTheme().mainTheme;
  const { login } = useAuthentication();
  return (
    <TabletAwareView scrollable alignCenter style={isTablet() && styles.tablet}>
      <RetryingImage
        source={images.profileIllustration}
        resizeMode="contain"
        style={styles.image}
        testID={ids.image}
      />
      <View style={styles.content} testID={ids.view}>
        <StyledText
          fontClass={FontClass.UiH2}
          role="heading"
          style={styles.centred}
          testID={ids.title}
        >
          {i18n.t("profile.title")}
        </StyledText>
        <StyledText fontClass={FontClass.UiBody2} style={styles.text} testID={ids.description}>
          {i18n.t("profile.description_1")}
        </StyledText>
        <StyledText fontClass={FontClass.UiBody2} style={styles.text} testID={ids.description2}>
          {i18n.t("profile.description_2")}
        </StyledText>
        <Button
          text={i18n.t("profile.login")}
          onPress={() => login()}
          style={styles.button}
          testID={ids.button}
        />
      </View>
    </TabletAwareView>
  );
}

const styles = StyleSheet.create({
  tablet: { maxWidth: 375 },
  image: { width: 250, height: 150, marginBottom: Metrics.margins.xlarge },
  content: { maxWidth: 320 },
  centred: { textAlign: "center" },
  text: { textAlign: "center", margin: Metrics.margins.base },
  button: { margin: Metrics.margins.base },
});
