import { useSelector } from "react-redux";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { useOnline } from "@/core/useOnline";
import { AccessDeniedError } from "@/design/components/errors/AccessDeniedError";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";

type PortfolioStartProps = {
  isError?: boolean;
  /** Not needed by a page that asks for nothing before the login. */
  onRetry?: () => void;
};

/** Stands in the place of portfolios that are not there yet, with the way to them. */
export function PortfolioStart({ isError = false, onRetry }: PortfolioStartProps) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const isOnline = useOnline();
  const { login } = useAuthentication();
  if (!isLoggedIn) {
    return (
      <AccessDeniedError
        page={i18n.t("markets.walletTitle")}
        icon={Icons.Wallet}
        onActionPress={() => login()}
      />
    );
  }
  if (!isOnline) return <OfflineError onActionPress={onRetry} />;
  if (isError) return <GeneralError onActionPress={onRetry} />;
  return <Loader backgroundColor="transparent" />;
}
