import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { LogRecord } from "@/core/log/RealmLog";
import { redactText } from "@/core/log/redact";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { formatDate } from "@/design/formats/dates";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";

const TIME = "HH:mm:ss:SS";

/** One row of the log viewer, which expands to show the logged message. */
export function LogEntry({ log: { timestamp, type, message } }: { log: LogRecord }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable
      role="button"
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={styles.entry}
    >
      <View style={styles.line}>
        <StyledText fontClass={FontClass.UiBody3} selectable={false} style={styles.time}>
          {formatDate(timestamp, TIME)}
        </StyledText>
        <StyledText
          fontClass={FontClass.UiBody3}
          selectable={false}
          color={type.endsWith("error") ? Colors.red : undefined}
          style={styles.type}
        >
          {type.toUpperCase()}
        </StyledText>
      </View>
      {isOpen && (
        // Secrets are masked again on display, because the app may have recognised a token as
        // secret only after the message was logged.
        <StyledText fontClass={FontClass.UiBody3}>{redactText(message)}</StyledText>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: Metrics.margins.tiny },
  line: { flexDirection: "row" },
  time: { width: 70 * device.fontScale },
  type: { flex: 1 },
});
