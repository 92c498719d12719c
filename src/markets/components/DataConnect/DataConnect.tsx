import { StyleSheet, View } from "react-native";
import type { Fund, FundsBlock } from "@/content/model/issue/Fund";
import { Icon } from "@/design/components/Icon/Icon";
import { Separator } from "@/design/components/Separator/Separator";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberStringPercentage } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { getPercentageColor } from "../../model/stockColors";
import { FundRow } from "./FundRow";

const SHOWN_PARTNERS = 2;

/** Lists the funds that invest in the subject of an article or in a stock. */
export function DataConnect({ items }: { items: FundsBlock }) {
  const { inset2, separator } = useTheme().mainTheme.colors;
  const { partnerFunds, sectorFunds, stockFunds } = items;
  if (!partnerFunds.length && !sectorFunds.funds.length && !stockFunds.funds.length) return null;
  return (
    <View style={styles.block}>
      <FundGroup name={sectorFunds.sector} funds={sectorFunds.funds} />
      <FundGroup name={stockFunds.ticker} funds={stockFunds.funds} />
      {partnerFunds.length > 0 && (
        <>
          <StyledText fontClass={FontClass.UiCell3} style={styles.advertisement}>
            {i18n.t("funds.advertisement")}
          </StyledText>
          <View style={[styles.partners, { backgroundColor: inset2, borderColor: separator }]}>
            <StyledText
              fontClass={FontClass.UiCell2}
              role="heading"
              aria-level={2}
              style={[styles.heading, styles.partnersHeading]}
            >
              {i18n.t("funds.partnerFunds")}
            </StyledText>
            {partnerFunds.slice(0, SHOWN_PARTNERS).map((fund) => (
              <PartnerFund key={fund.issueId} fund={fund} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

function FundGroup({ name = "", funds }: { name?: string; funds: Fund[] }) {
  const { inset2 } = useTheme().mainTheme.colors;
  if (!funds.length) return null;
  return (
    <View style={[styles.group, { backgroundColor: inset2 }]}>
      <StyledText
        fontClass={FontClass.UiCell2}
        role="heading"
        aria-level={2}
        style={styles.heading}
      >
        {`${i18n.t("funds.fundsIn")} ${name}`}
      </StyledText>
      <StyledText fontClass={FontClass.ContentBodyDefault} style={styles.order}>
        {i18n.t("funds.oneYearEfficiencyOrder")}
      </StyledText>
      {funds.map((fund) => (
        <FundItem key={`${fund.name} ${fund.issueId}`} fund={fund} />
      ))}
    </View>
  );
}

function FundItem({ fund }: { fund: Fund }) {
  const { textPrimary } = useTheme().mainTheme.colors;
  const color = getPercentageColor(fund.percent);
  return (
    <FundRow fund={fund} style={styles.fund}>
      <StyledText
        fontClass={FontClass.UiStock2}
        // The default colour of an unchanged price is white, which is unreadable in the list of
        // funds, so the normal text colour replaces it.
        color={color === Colors.white ? textPrimary : color}
        selectable={false}
      >
        {numberStringPercentage(fund.percent)}
      </StyledText>
    </FundRow>
  );
}

function PartnerFund({ fund }: { fund: Fund }) {
  return (
    <>
      <FundRow fund={fund} style={styles.partner}>
        <Icon name={Icons.ChevronRight} size={Metrics.icons.medium} color={Colors.gray_02} />
      </FundRow>
      <Separator top={base} bottom={0} />
    </>
  );
}

const { base, large, small, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  block: { marginBottom: xsmall },
  group: {
    marginTop: large,
    paddingTop: large,
    paddingBottom: xsmall,
    paddingHorizontal: base,
  },
  heading: { textTransform: "uppercase" },
  order: { marginVertical: small },
  fund: { marginBottom: base },
  advertisement: { marginTop: large, marginBottom: xsmall, textAlign: "center" },
  partners: { borderTopWidth: 1 },
  partnersHeading: { marginTop: base, marginHorizontal: base },
  partner: { alignItems: "center", marginTop: base, marginLeft: base, marginRight: 5 },
});
