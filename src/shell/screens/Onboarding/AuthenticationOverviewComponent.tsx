import { StyleSheet, View } from "react-native";
import { SnowplowPage } from "@/analytics/model/pages";
import { useAuthentication } from "@/core/useAuthentication";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { type IconName, Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Step, StepButton, StepLink } from "./Step";

const BENEFITS = [
  [Icons.Papers, "news"],
  [Icons.StocksUp, "market"],
  [Icons.Eye, "personalizedNews"],
  [Icons.AudioFull, "podcasts"],
] as const satisfies [IconName, string][];

const DISC = 36;

/** Lists the benefits of an account and offers login and registration. */
export function AuthenticationOverviewComponent({ onComplete }: { onComplete: () => void }) {
  const { colors, images } = useTheme().mainTheme;
  const { login } = useAuthentication();
  const enter = (screenHint?: string) => login(undefined, screenHint).finally(onComplete);
  return (
    <Step
      page={SnowplowPage.ONBOARDING_AUTHENTICATION_OVERVIEW}
      headerImage={images.onboarding.authenticationOverviewLogo}
    >
      <StyledText fontClass={FontClass.UiH1} role="heading" style={styles.centred}>
        {i18n.t("onboarding.authenticationOverview.title")}
      </StyledText>
      <StyledText fontClass={FontClass.UiBody1} style={styles.centred}>
        {i18n.t("onboarding.authenticationOverview.subtitle")}
      </StyledText>
      {BENEFITS.map(([icon, benefit]) => (
        <View key={benefit} style={styles.benefit}>
          <View style={[styles.disc, { borderColor: colors.separator }]}>
            <Icon name={icon} color={colors.background} size={Metrics.icons.small} />
          </View>
          <StyledText fontClass={FontClass.ContentBodyDefault} style={styles.text}>
            {i18n.t(`onboarding.authenticationOverview.bulletPoints.${benefit}`)}
          </StyledText>
        </View>
      ))}
      <StepButton
        text={i18n.t("onboarding.authenticationOverview.continue")}
        onPress={() => enter(i18n.t("onboarding.register"))}
      />
      <StepLink
        info={i18n.t("onboarding.authenticationOverview.info")}
        link={i18n.t("onboarding.authenticationOverview.loginCta")}
        onPress={() => enter()}
      />
    </Step>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: "center" },
  benefit: { flexDirection: "row", alignItems: "center", gap: Metrics.margins.small },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    borderWidth: 1,
    backgroundColor: Colors.white,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { flex: 1 },
});
