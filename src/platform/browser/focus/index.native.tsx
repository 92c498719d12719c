import type { ReactNode, RefObject } from "react";
import type { View } from "react-native";

export const KeptFocus = ({ children }: { children: ReactNode }) => children;

/** On devices the screen reader stays inside the front view without help. */
export function useModalFocus(
  _view: RefObject<View | null>,
  _isOpen: boolean,
  _page?: number,
): void {}

/** Devices keep the focus themselves. */
export function passFocus(_label: string): void {}
