import { MarketPage } from "../MarketPage/MarketPage";
import { StockDetailContainer, type StockDetailContainerProps } from "./StockDetailContainer";

/** Renders a security's page, which is remounted when a link changes the security. */
export const StockPage = (props: StockDetailContainerProps) => (
  <MarketPage>
    <StockDetailContainer key={props.urn} {...props} />
  </MarketPage>
);
