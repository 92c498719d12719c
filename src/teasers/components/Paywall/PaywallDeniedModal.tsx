import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { actionTrackZelkoClick } from "@/analytics/state/trackingActions";
import { Button } from "@/design/components/Button/Button";
import { Icon } from "@/design/components/Icon/Icon";
import { Loader } from "@/design/components/Loader/Loader";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { evenTitle } from "@/design/theme/evenLines";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { addressOfUrl, navigateToUrl } from "@/navigation/links/urlRouting";
import { usePaywallQuery } from "../../queries/usePaywallQuery";
import { PaywallCard } from "./PaywallCard";
import { infoContainerWidth, isWideTablet } from "./paywallSizes";

const { base, small, xsmall, xxlarge } = Metrics.margins;
const WIDTH = isWideTablet ? infoContainerWidth / 1.5 : infoContainerWidth;

/**
 * The subscription offer for a logged-in reader whose account has no access. `urn` is the article's
 * or blog's, whose button presses are tracked.
 */
export function PaywallDeniedModal({ urn }: { urn?: string }) {
  const dispatch = useDispatch();
  const { colors } = useTheme().mainTheme;
  const { data } = usePaywallQuery();
  if (!data) {
    return (
      <PaywallCard width={WIDTH}>
        <Loader backgroundColor={colors.inset1} style={styles.loader} />
      </PaywallCard>
    );
  }
  const { headerText, title, advantageList = [], ctaText, ctaLink, stopText } = data;
  const openOffer = () => {
    if (urn) dispatch(actionTrackZelkoClick(urn));
    navigateToUrl(ctaLink);
  };
  return (
    <PaywallCard width={WIDTH}>
      <View style={[styles.band, { backgroundColor: colors.inset2 }]}>
        <StyledText fontClass={FontClass.UiValueSmall} style={styles.centred}>
          {headerText}
        </StyledText>
      </View>
      <View style={styles.content}>
        <StyledText
          role="heading"
          aria-level={2}
          fontClass={FontClass.ContentH2}
          style={[styles.centred, evenTitle]}
        >
          {title}
        </StyledText>
        <View role="list" style={styles.advantages}>
          {advantageList.map((advantage) => (
            <View key={advantage} role="listitem" style={styles.advantage}>
              <Icon name={Icons.Checkmark} size={Metrics.icons.small} color={colors.cta} />
              <StyledText fontClass={FontClass.ContentInsetBody} style={styles.advantageText}>
                {advantage}
              </StyledText>
            </View>
          ))}
        </View>
        <Button
          text={ctaText}
          backgroundColor={colors.cta}
          href={addressOfUrl(ctaLink)}
          onPress={openOffer}
          buttonStyle={styles.button}
        />
        <StyledText fontClass={FontClass.ContentBodyDefault} style={[styles.centred, evenTitle]}>
          {stopText}
        </StyledText>
      </View>
    </PaywallCard>
  );
}

const styles = StyleSheet.create({
  loader: { marginVertical: xxlarge },
  band: { paddingVertical: xsmall, paddingHorizontal: base },
  content: { padding: base, gap: small },
  centred: { textAlign: "center" },
  advantages: { gap: xsmall },
  advantage: { flexDirection: "row", gap: xsmall },
  advantageText: { flex: 1 },
  button: { borderRadius: 2 },
});
