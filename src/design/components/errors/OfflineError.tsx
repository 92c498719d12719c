import { useEffect, useEffectEvent, useRef } from "react";
import { useOnline } from "@/core/useOnline";
import { i18n } from "../../texts/i18n";
import { Icons } from "../../theme/icons";
import { DefaultError, type DefaultErrorProps } from "./DefaultError";

/** After a failed load without any answer; the way back to the network tries it once more. */
export function OfflineError(props: DefaultErrorProps) {
  const isOnline = useOnline();
  const wasOnline = useRef(isOnline);
  const retry = useEffectEvent(() => props.onActionPress?.());
  useEffect(() => {
    if (isOnline && !wasOnline.current) retry();
    wasOnline.current = isOnline;
  }, [isOnline]);
  return (
    <DefaultError
      {...props}
      icon={Icons.NoWifi}
      description={i18n.t("errors.offline.description")}
      action={i18n.t("errors.offline.action")}
    />
  );
}
