import { isIos } from "@/core/config/buildConfig";
import { Screen } from "@/navigation/components/Screen/Screen";
import { StockDetailContainer, type StockDetailContainerProps } from "./StockDetailContainer";

// On iOS the toolbar makes room for the status bar itself.
const frame = isIos() && { paddingTop: 0 };

/** The page of an issue in its frame; it begins anew when a link brings another issue into it. */
export const StockPage = (props: StockDetailContainerProps) => (
  <Screen hideActiveArticle style={frame}>
    <StockDetailContainer key={props.urn} {...props} />
  </Screen>
);
