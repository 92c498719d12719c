import { useState } from "react";
import type { RefreshControlProps } from "react-native";
import { RefreshControl as PlatformRefreshControl } from "@/platform/views/refresh";
import { spoken } from "../../texts/spoken";
import { useTheme } from "../../theme/useTheme";

/** Shows the pull-to-refresh spinner from the reader's pull until `refreshing` turns false. */
export function RefreshControl({ refreshing, onRefresh, ...rest }: RefreshControlProps) {
  const { monoIcon } = useTheme().mainTheme.colors;
  const [isShown, setShown] = useState(refreshing);
  const [wasRefreshing, setWasRefreshing] = useState(refreshing);

  if (refreshing !== wasRefreshing) {
    setWasRefreshing(refreshing);
    if (!refreshing) setShown(false);
  }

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
