import { useEffect, useEffectEvent, useState } from "react";
import { BackHandler, Modal, type ModalProps } from "react-native";
import { hasAddressBar } from "../../browser/address";
import { focusChoice } from "../../browser/focus";
import { overlays } from "./openOverlays";

type OverlayProps = Omit<ModalProps, "onRequestClose"> & {
  /** Set this to false while the overlay is still visible but its closing animation runs. */
  isOpen?: boolean;
  /**
   * Closes the overlay. It is called for the back button and the Escape key, and when a link opens
   * another screen. An overlay without it stays until the reader has made a choice.
   */
  onRequestClose?: () => void;
};

/** Closes an open view for the back button, and before another screen opens. */
export function useOverlay(isOpen: boolean, onRequestClose?: () => void): void {
  const close = useEffectEvent(() => onRequestClose?.());
  const canClose = isOpen && onRequestClose !== undefined;
  useEffect(() => {
    if (!canClose) return;
    const leave = overlays.add(() => close());
    if (hasAddressBar) return leave;
    // Android tells a `Modal` about the back button itself, but no other view.
    const backButton = BackHandler.addEventListener("hardwareBackPress", () => {
      close();
      return true;
    });
    return () => {
      leave();
      backButton.remove();
    };
  }, [canClose]);
}

/** Renders a view on top of all screens. Whatever covers the whole window is built on it. */
export function Overlay({
  visible = true,
  isOpen = visible,
  onRequestClose,
  ...modal
}: OverlayProps) {
  useOverlay(isOpen, onRequestClose);
  const [isNeeded, setNeeded] = useState(visible);
  if (visible && !isNeeded) setNeeded(true);
  // In the browser, React listens to all events of a `Modal` that is mounted, even of a closed one.
  if (!isNeeded) return null;
  return (
    <Modal visible={visible} onRequestClose={onRequestClose} onShow={focusChoice} {...modal} />
  );
}
