import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Touchable } from "@/platform/views/touchable";
import { spoken } from "../../texts/spoken";
import { Icons } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { Toast, type ToastContent } from "../Toast/Toast";

const TOUCH_MARGIN = 14;

/** Renders an info icon that opens a bottom sheet with an explanation. */
export function Info({ style, ...content }: ToastContent & { style?: StyleProp<ViewStyle> }) {
  const { icon } = useTheme().mainTheme.colors;
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable
        role="button"
        aria-label={`${spoken("info")}: ${content.title}`}
        aria-haspopup="dialog"
        hitSlop={TOUCH_MARGIN}
        onPress={() => setOpen(true)}
        pressedOpacity={0.2}
        style={style}
      >
        <Icon name={Icons.Info} size={16} color={icon} />
      </Touchable>
      <Toast {...content} visible={isOpen} toastDismissed={() => setOpen(false)} />
    </>
  );
}
