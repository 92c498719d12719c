import { StyleSheet, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";

type MireloErrorProps = {
  /** Whether the error is a missing network connection rather than a failed request. */
  isOffline?: boolean;
  onActionPress: () => void;
};

/** The error message that replaces a magazine list that could not be loaded. */
export function MireloError({ isOffline = false, onActionPress }: MireloErrorProps) {
  const { text } = useTheme().mireloTheme.colors;
  const texts = isOffline ? "errors.offline" : "errors.general";
  return (
    <View role="alert" style={styles.box}>
      <Icon
        name={isOffline ? Icons.NoWifi : Icons.Warning}
        size={ICON_SIZE}
        color={text.body}
        style={styles.icon}
      />
      <MireloText fontClass={MireloFontClass.Body3} style={styles.text}>
        {i18n.t(`${texts}.description`)}
      </MireloText>
      <Touchable
        role="button"
        onPress={onActionPress}
        pressedOpacity={0.5}
        style={[styles.button, { borderColor: text.caps }]}
      >
        <MireloText fontClass={MireloFontClass.Caps3} selectable={false}>
          {i18n.t(`${texts}.action`)}
        </MireloText>
      </Touchable>
    </View>
  );
}

const ICON_SIZE = 52;
const { base, large, xlarge, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: xlarge,
    paddingVertical: large,
  },
  icon: { marginBottom: base },
  text: { marginBottom: base, textAlign: "center" },
  button: { paddingHorizontal: large, paddingVertical: xsmall, borderWidth: 1, borderRadius: 4 },
});
