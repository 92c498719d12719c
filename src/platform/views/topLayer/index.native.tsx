import { type ReactNode, useEffect } from "react";
import { AccessibilityInfo, Platform } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import type { TopLayerProps } from "./types";

function MessageOverlay({ text, children }: { text: string; children: ReactNode }) {
  // iOS has no live regions. The announcement waits its turn, because VoiceOver first reads what
  // has the focus again when an overlay appears.
  useEffect(() => {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return (
    // Without this prop, VoiceOver would reach nothing outside the overlay.
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      {children}
    </FullWindowOverlay>
  );
}

/**
 * iOS draws a modal screen over the app's own views, and over each overlay that is older than the
 * screen. Every message therefore gets a new overlay.
 */
const IosTopLayer = ({ message: { number, text }, children }: TopLayerProps) =>
  text !== "" && (
    <MessageOverlay key={number} text={text}>
      {children}
    </MessageOverlay>
  );

const AndroidTopLayer = ({ children }: TopLayerProps) => children;

export const TopLayer = Platform.OS === "ios" ? IosTopLayer : AndroidTopLayer;
