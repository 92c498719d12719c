import type { RefObject } from "react";
import type { View } from "react-native";

/** A screen reader keeps to the front view by itself. */
export function useModalFocus(
  _view: RefObject<View | null>,
  _isOpen: boolean,
  _page?: number,
): void {}
