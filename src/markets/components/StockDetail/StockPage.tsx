import { MarketPage } from "../MarketPage/MarketPage";
import { StockDetailContainer, type StockDetailContainerProps } from "./StockDetailContainer";

/** Renders an issue's page, which is remounted when a link changes the issue. */
export const StockPage = (props: StockDetailContainerProps) => (
  <MarketPage>
    <StockDetailContainer key={props.urn} {...props} />
  </MarketPage>
);
