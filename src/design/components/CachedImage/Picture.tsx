import { Image, type ImageContentFit, type ImageStyle } from "expo-image";
import { useState } from "react";
import { type StyleProp, StyleSheet } from "react-native";
import { isBetaStaging } from "../../../core/config/buildConfig";
import { ServiceSettings } from "../../../core/config/serviceSettings";
import { Placeholder } from "./Placeholder";

const FADE_DURATION = 600;
/** A chart may not have been drawn yet when it is first asked for. */
const MAX_CHART_RETRIES = 3;

// The acceptance site lets only known agents pass.
const headers = isBetaStaging() ? { "User-Agent": "facebot" } : undefined;

const isChart = (source: string) =>
  ServiceSettings.chartServiceUrl !== "" && source.startsWith(ServiceSettings.chartServiceUrl);

type PictureProps = {
  source: string;
  alt: string;
  contentFit: ImageContentFit;
  hidePlaceholderImage: boolean;
  disableFade: boolean;
  ignoreCache: boolean;
  style: StyleProp<ImageStyle>;
};

/** One picture from the network, over its placeholder until it has come. */
export function Picture({
  source,
  alt,
  contentFit,
  hidePlaceholderImage,
  disableFade,
  ignoreCache,
  style,
}: PictureProps) {
  const [suffix, setSuffix] = useState(() => (ignoreCache ? `&${Date.now()}` : ""));
  const [retries, setRetries] = useState(0);
  const [state, setState] = useState<"loading" | "loaded" | "failed">("loading");
  const needsPlaceholder = state === "failed" || (state === "loading" && !disableFade);

  const retryOrFail = () => {
    setState("failed");
    if (!isChart(source) || retries === MAX_CHART_RETRIES) return;
    setRetries(retries + 1);
    setSuffix(`&${Date.now()}`);
  };

  return (
    <>
      {needsPlaceholder && !hidePlaceholderImage && <Placeholder />}
      <Image
        source={{ uri: source + suffix, headers }}
        accessibilityLabel={alt}
        contentFit={contentFit}
        transition={disableFade ? null : FADE_DURATION}
        onLoad={() => setState("loaded")}
        onError={retryOrFail}
        style={[StyleSheet.absoluteFill, style]}
      />
    </>
  );
}
