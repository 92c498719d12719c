import { isIos } from "@/core/config/buildConfig";
import { Screen } from "@/navigation/components/Screen/Screen";
import { StockDetailContainer, type StockDetailContainerProps } from "./StockDetailContainer";

// On iOS the toolbar makes room for the status bar itself.
const frame = isIos() && { paddingTop: 0 };

export const StockPage = (props: StockDetailContainerProps) => (
  <Screen hideActiveArticle style={frame}>
    <StockDetailContainer {...props} />
  </Screen>
);
