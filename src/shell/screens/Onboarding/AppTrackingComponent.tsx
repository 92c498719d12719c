import { SnowplowPage } from "@/analytics/model/pages";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { trackingPermission } from "@/platform/system/trackingPermission";
import { Step, StepButton } from "./Step";

/** Explains the system's tracking prompt before showing it. */
export function AppTrackingComponent({ onComplete }: { onComplete: () => void }) {
  const { images } = useTheme().mainTheme;
  const goOn = async () => {
    const status = await trackingPermission.getStatus();
    if (status === "not-determined") await trackingPermission.request();
    onComplete();
  };
  return (
    <Step
      page={SnowplowPage.ONBOARDING_APP_TRACKING}
      headerImage={images.onboarding.appTrackingLogo}
    >
      {i18n
        .t("onboarding.appTracking.intro")
        .split("\\n")
        .map((paragraph) => (
          <StyledText key={paragraph} fontClass={FontClass.UiBody1} style={{ textAlign: "center" }}>
            {paragraph}
          </StyledText>
        ))}
      <StepButton text={i18n.t("onboarding.appTracking.continue")} onPress={goOn} />
    </Step>
  );
}
