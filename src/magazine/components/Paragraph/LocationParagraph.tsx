import { StyleSheet, View } from "react-native";
import type { Location } from "@/content/model/article/Embedded";
import { isIos } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { useTheme } from "@/design/theme/useTheme";
import { openAddress } from "@/platform/system/links";
import { Touchable } from "@/platform/views/touchable";
import { MireloFrame } from "./MireloFrame";
import { mapsAddress } from "./mapsAddress";

/** Shows a place's name and address, with a link that opens it in the device's maps app. */
export function LocationParagraph({ location }: { location: Location }) {
  const { inset2, text } = useTheme().mireloTheme.colors;
  const openMaps = () => {
    openAddress(mapsAddress(location, isIos()));
  };
  return (
    <MireloFrame isWide>
      <View style={[styles.box, { backgroundColor: inset2 }]}>
        <MireloText role="heading" aria-level={2} fontClass={MireloFontClass.H4}>
          {location.title}
        </MireloText>
        <MireloText fontClass={MireloFontClass.Body3}>{location.formattedAddress}</MireloText>
        <Touchable role="link" onPress={openMaps} style={styles.button}>
          <Icon name={Icons.Download} size={Metrics.icons.small} color={text.caps} />
          <MireloText fontClass={MireloFontClass.Caps4} selectable={false}>
            {i18n.t("mirelo.paragraphs.location.open")}
          </MireloText>
        </Touchable>
      </View>
    </MireloFrame>
  );
}

const { large, small, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  box: { padding: large, paddingBottom: small, gap: xsmall },
  button: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: xsmall,
    paddingVertical: small,
  },
});
