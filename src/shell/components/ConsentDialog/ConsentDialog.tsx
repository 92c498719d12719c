import { useState, useSyncExternalStore } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button, ButtonClass } from "@/design/components/Button/Button";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Toggle } from "@/design/components/Toggle/Toggle";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { consent } from "@/platform/vendors/consent";
import { type Choices, choose } from "@/platform/vendors/consent/notice";
import { Sheet } from "@/platform/views/sheet";
import { consentTexts } from "./consentTexts";

const { dialog } = consent;

/** The privacy consent dialog, shown at the first start and when readers change their choice. */
export function ConsentDialog() {
  const isOpen = useSyncExternalStore(dialog.subscribe, dialog.isOpen);
  const hasDecided = useSyncExternalStore(dialog.subscribe, dialog.hasDecided);
  return (
    <Sheet
      isVisible={isOpen}
      // The privacy consent dialog cannot be dismissed until the reader has made a choice.
      onRequestClose={hasDecided ? dialog.close : undefined}
      label={consentTexts().title}
      style={styles.sheet}
    >
      <ConsentForm />
    </Sheet>
  );
}

function ConsentForm() {
  const { screen, primaryText } = useTheme().mainTheme.colors;
  const [choices, setChoices] = useState<Choices>(dialog.getChoices);
  const texts = consentTexts();
  const paddingBottom = Metrics.margins.base + useSafeAreaInsets().bottom;
  return (
    <ScrollView
      style={{ backgroundColor: screen }}
      contentContainerStyle={[styles.form, { paddingBottom }]}
    >
      {/* The consent dialog focuses its title, so that no button looks preselected. */}
      <View tabIndex={-1} style={styles.title}>
        <StyledText fontClass={FontClass.UiH1b} role="heading">
          {texts.title}
        </StyledText>
      </View>
      <StyledText fontClass={FontClass.ContentBodyDefault}>{texts.intro}</StyledText>
      {(["measurement", "advertising"] as const).map((purpose) => (
        <View key={purpose} style={styles.purpose}>
          <StyledText fontClass={FontClass.UiCell1b} style={styles.name}>
            {texts[purpose]}
          </StyledText>
          <Toggle
            aria-label={texts[purpose]}
            value={choices[purpose]}
            onValueChange={(isAllowed) => setChoices({ ...choices, [purpose]: isAllowed })}
          />
        </View>
      ))}
      <Button text={texts.accept} onPress={() => dialog.decide(choose(true))} />
      <Button text={texts.refuse} onPress={() => dialog.decide(choose(false))} />
      <Button
        text={texts.save}
        buttonClass={ButtonClass.Outline}
        textColor={primaryText}
        onPress={() => dialog.decide(choices)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { maxWidth: Metrics.safeTabletWidth },
  form: { padding: Metrics.margins.base, gap: Metrics.margins.small },
  title: { outlineStyle: "solid", outlineWidth: 0 },
  purpose: { flexDirection: "row", alignItems: "center", gap: Metrics.margins.base },
  name: { flex: 1 },
});
