import { type RouteProp, useRoute } from "@react-navigation/native";
import { useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { useQueryLoad } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { i18n } from "@/design/texts/i18n";
import type { RootRoutes } from "@/navigation/model/routes";
import { useOpeningView } from "@/navigation/usePageView";
import { PortfolioForm } from "../../components/PortfolioForm/PortfolioForm";
import { PortfolioStart } from "../../components/PortfolioStart/PortfolioStart";
import { useReturnToPortfolio } from "../../components/useReturnToPortfolio";
import { useSaving } from "../../components/useSaving";
import type { Portfolio } from "../../model/Portfolio";
import { toSettings } from "../../model/portfolioForm";
import { usePortfolioQuery } from "../../queries/usePortfolioQuery";
import { useUpdatePortfolioMutation } from "../../queries/useUpdatePortfolioMutation";

/** Edits a portfolio's name and description, and whether it is the default portfolio. */
export function EditPortfolioScreen() {
  const { portfolioUrn } = useRoute<RouteProp<RootRoutes, "EditPortfolio">>().params;
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const query = usePortfolioQuery(portfolioUrn);
  const load = useQueryLoad(query);
  const portfolio = query.data;
  if (!portfolio || !isLoggedIn) return <PortfolioStart load={load} />;
  return <EditForm key={portfolioUrn} portfolio={portfolio} />;
}

function EditForm({
  portfolio: { urn, name, note = "", isDefault = false },
}: {
  portfolio: Portfolio;
}) {
  const returnToPortfolio = useReturnToPortfolio(urn);
  const { mutateAsync, isPending } = useUpdatePortfolioMutation(urn);
  const save = useSaving(i18n.t("wallet.form.titleEdit"), i18n.t("errors.general.description"));
  useOpeningView(SnowplowPage.PORTFOLIO_EDIT, { assetUrn: urn });
  return (
    <PortfolioForm
      defaultValues={{ name, description: note, isDefault }}
      isLoading={isPending}
      onSubmit={(values) => save(() => mutateAsync(toSettings(values)), returnToPortfolio)}
    />
  );
}
