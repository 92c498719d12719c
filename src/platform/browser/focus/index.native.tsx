import type { ReactNode, RefObject } from "react";
import type { View } from "react-native";

export const KeptFocus = ({ children }: { children: ReactNode }) => children;

/** A screen reader keeps to the front view by itself. */
export function useModalFocus(
  _view: RefObject<View | null>,
  _isOpen: boolean,
  _page?: number,
): void {}

/** Devices keep the focus themselves. */
export function passFocus(_label: string): void {}
