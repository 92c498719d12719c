import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { actionSetArticleStockViewed } from "@/core/state/user";
import { useOnline } from "@/core/useOnline";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { isTablet } from "@/design/device";
import { StockTestIds } from "@/design/testIds/stock";
import { HideableView } from "@/platform/views/hidden/Hideable";
import { StockBottomSheet } from "@/portfolio/components/StockBottomSheet/StockBottomSheet";
import { getIssueId } from "../../model/getIssueId";
import { InstrumentType } from "../../model/InstrumentType";
import { useStockMarketIssueQuery } from "../../queries/useStockMarketIssueQuery";
import { IndexDetailTablet } from "../IndexDetailTablet/IndexDetailTablet";
import { IndexTopTabs } from "../IndexTopTabs/IndexTopTabs";
import { StockHeader } from "../StockHeader/StockHeader";
import { StockDetail } from "./StockDetail";

export type StockDetailContainerProps = {
  urn: string;
  /** The group that an index leads: its page then shows the members too. */
  stockMarketGroupUrn?: string;
  onRecentStockArticlePress: (urn: string) => void;
};

/** The page of one listed issue. */
export function StockDetailContainer(props: StockDetailContainerProps) {
  // A link from outside may hold anything.
  const urn = getIssueId(props.urn) ? props.urn : "";
  const { data, isLoading, isError, refetch } = useStockMarketIssueQuery(urn);
  const isOnline = useOnline();

  const dispatch = useDispatch();
  useEffect(() => {
    if (data) dispatch(actionSetArticleStockViewed());
  }, [data, dispatch]);

  if (isLoading) return <Loader />;
  return (
    <View style={styles.fill}>
      {data && (
        // Without a network nobody should trade on its figures; back online the place is kept.
        <HideableView hidden={!isOnline} style={styles.fill} testID={StockTestIds.view}>
          <StockHeader stockMarketIssue={data} />
          <Body {...props} stockMarketIssue={data} />
          <StockBottomSheet stockUrn={urn} />
        </HideableView>
      )}
      {!isOnline && (
        <View style={data && StyleSheet.absoluteFill}>
          <OfflineError onActionPress={refetch} />
        </View>
      )}
      {isOnline && isError && !data && <GeneralError onActionPress={refetch} />}
    </View>
  );
}

type BodyProps = StockDetailContainerProps & { stockMarketIssue: StockMarketIssue };

function Body({ stockMarketGroupUrn, ...rest }: BodyProps) {
  const isIndex = rest.stockMarketIssue.instrumentType === InstrumentType.IND;
  if (!isIndex || !stockMarketGroupUrn) return <StockDetail {...rest} />;
  const Index = isTablet() ? IndexDetailTablet : IndexTopTabs;
  return <Index {...rest} stockMarketGroupUrn={stockMarketGroupUrn} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
