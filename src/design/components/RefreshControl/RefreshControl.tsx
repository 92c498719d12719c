import { useEffect, useState } from "react";
import type { RefreshControlProps } from "react-native";
import { useOnline } from "@/core/useOnline";
import { RefreshControl as PlatformRefreshControl } from "@/platform/views/refresh";
import { spoken } from "../../texts/spoken";
import { useTheme } from "../../theme/useTheme";

/** The spinner outlasts shorter gaps in the network, such as those between Wi-Fi and mobile data. */
const SHORT_GAP = 1000;

/**
 * Shows the pull-to-refresh spinner from the reader's pull until `refreshing` turns false or the network
 * is lost.
 */
export function RefreshControl({ refreshing, onRefresh, ...rest }: RefreshControlProps) {
  const { monoIcon } = useTheme().mainTheme.colors;
  const [isShown, setShown] = useState(refreshing);
  const [wasRefreshing, setWasRefreshing] = useState(refreshing);

  if (refreshing !== wasRefreshing) {
    setWasRefreshing(refreshing);
    if (!refreshing) setShown(false);
  }

  // Without a network, the refresh may wait for hours. The reader can pull again meanwhile.
  const isOnline = useOnline();
  useEffect(() => {
    if (isOnline) return;
    const timer = setTimeout(setShown, SHORT_GAP, false);
    return () => clearTimeout(timer);
  }, [isOnline]);

  const pull = () => {
    setShown(true);
    onRefresh?.();
  };

  return (
    <PlatformRefreshControl
      tintColor={monoIcon}
      accessibilityLabel={spoken("refresh")}
      {...rest}
      refreshing={isShown}
      onRefresh={onRefresh && pull}
    />
  );
}
