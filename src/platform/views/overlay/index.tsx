import { useEffect, useEffectEvent } from "react";
import { Modal, type ModalProps } from "react-native";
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

/** Renders a view on top of all screens. Whatever covers the screens is built on it. */
export function Overlay({
  visible = true,
  isOpen = visible,
  onRequestClose,
  ...modal
}: OverlayProps) {
  const close = useEffectEvent(() => onRequestClose?.());
  const canClose = isOpen && onRequestClose !== undefined;
  useEffect(() => (canClose ? overlays.add(() => close()) : undefined), [canClose]);
  return <Modal visible={visible} onRequestClose={onRequestClose} {...modal} />;
}
