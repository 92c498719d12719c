import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { technicalReference } from "@/design/components/errors/technicalReference";
import { Icon } from "@/design/components/Icon/Icon";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { type IconName, Icons } from "@/design/theme/icons";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";

type MireloErrorProps = {
  /** Whether the error is a missing network connection rather than a failed request. */
  isOffline?: boolean;
  style?: StyleProp<ViewStyle>;
  icon?: IconName;
  title?: string;
  errorCode?: string;
  onActionPress: () => void;
};

/** The error message that replaces a magazine list that could not be loaded. */
export function MireloError({
  isOffline = false,
  style,
  icon = isOffline ? Icons.NoWifi : Icons.Warning,
  title,
  errorCode,
  onActionPress,
}: MireloErrorProps) {
  const { text } = useTheme().mireloTheme.colors;
  const texts = isOffline ? "errors.offline" : "errors.general";
  return (
    <View role="alert" style={[styles.box, errorCode && styles.withReference, style]}>
      <Icon name={icon} size={ICON_SIZE} color={text.body} style={styles.icon} />
      {title && (
        <MireloText fontClass={MireloFontClass.Body1} style={styles.title}>
          {title}
        </MireloText>
      )}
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
      {errorCode && (
        <MireloText fontClass={MireloFontClass.Body3} style={styles.reference}>
          {technicalReference(errorCode)}
        </MireloText>
      )}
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
  title: { marginBottom: xlarge, textAlign: "center" },
  text: { marginBottom: base, textAlign: "center" },
  button: { paddingHorizontal: large, paddingVertical: xsmall, borderWidth: 1, borderRadius: 4 },
  withReference: { paddingVertical: 4 * base * device.fontScale },
  reference: { position: "absolute", bottom: base, left: base },
});
