import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Sheet } from "@/platform/views/sheet";
import { type Link, Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { Colors } from "../../theme/colors";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { StyledText } from "../StyledText/StyledText";
import { GrabBar } from "../SwipeableModal/GrabBar";

export type ToastContent = {
  title: string;
  description: string;
  ctaTexts?: readonly string[];
  /** What the bottom sheet's buttons do, in the order of their labels in `ctaTexts`. */
  ctas?: readonly Link[];
};

type ToastProps = ToastContent & { visible: boolean; toastDismissed: () => void };

/** Renders a bottom sheet with an explanation and optional action buttons. */
export function Toast({
  title,
  description,
  ctaTexts = [],
  ctas,
  visible,
  toastDismissed,
}: ToastProps) {
  const { screen, textBlack } = useTheme().mainTheme.colors;
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(visible);
  const [wasVisible, setWasVisible] = useState(visible);

  if (visible !== wasVisible) {
    setWasVisible(visible);
    setOpen(visible);
  }

  const press = (index: number) => {
    setOpen(false);
    ctas?.[index]?.onPress();
  };

  return (
    <Sheet
      isVisible={isOpen}
      onRequestClose={() => setOpen(false)}
      onHidden={toastDismissed}
      backdropOpacity={0.48}
      label={title}
      style={[styles.sheet, { backgroundColor: screen, paddingBottom: bottom }]}
    >
      <GrabBar width={90} />
      <ScrollView contentContainerStyle={styles.content}>
        <StyledText
          role="heading"
          fontClass={FontClass.HeaderBold18}
          color={textBlack}
          style={styles.text}
        >
          {title}
        </StyledText>
        <StyledText fontClass={FontClass.BodyRegular16} color={textBlack} style={styles.text}>
          {description}
        </StyledText>
        {ctaTexts.map((text, index) => (
          <Touchable
            key={text}
            role="button"
            href={ctas?.[index]?.href}
            onPress={() => press(index)}
            pressedOpacity={0.2}
            style={styles.cta}
          >
            <StyledText
              fontClass={FontClass.LabelBold12}
              color={Colors.linkBlueText}
              selectable={false}
            >
              {text}
            </StyledText>
          </Touchable>
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    minHeight: 100,
    maxWidth: Metrics.safeTabletWidth,
    borderTopLeftRadius: Metrics.card.borderRadiusLarge,
    borderTopRightRadius: Metrics.card.borderRadiusLarge,
  },
  content: { alignItems: "center", padding: Metrics.margins.large, gap: Metrics.margins.small },
  text: { textAlign: "center" },
  cta: { minHeight: 40, justifyContent: "center", paddingHorizontal: Metrics.baseMargin },
});
