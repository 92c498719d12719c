import { MarketPage } from "../MarketPage/MarketPage";
import { StockDetailContainer, type StockDetailContainerProps } from "./StockDetailContainer";

/** The page of an issue in its frame; it begins anew when a link brings another issue into it. */
export const StockPage = (props: StockDetailContainerProps) => (
  <MarketPage>
    <StockDetailContainer key={props.urn} {...props} />
  </MarketPage>
);
