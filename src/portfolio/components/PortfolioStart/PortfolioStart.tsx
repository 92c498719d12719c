import { useSelector } from "react-redux";
import type { Load } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { AccessDeniedError } from "@/design/components/errors/AccessDeniedError";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { Loader } from "@/design/components/Loader/Loader";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";

type PortfolioStartProps = {
  /**
   * The status of the portfolio request, or undefined if the screen only needs the login prompt.
   */
  load?: Load;
};

/** Renders a login prompt, a loader or an error until the portfolio data is available. */
export function PortfolioStart({ load }: PortfolioStartProps) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { login } = useAuthentication();
  if (!isLoggedIn || !load) {
    return (
      <AccessDeniedError
        page={i18n.t("errors.accessDenied.page.portfolio")}
        icon={Icons.Wallet}
        onActionPress={() => login()}
      />
    );
  }
  return <LoadStatus load={load} skeleton={<Loader backgroundColor="transparent" />} />;
}
