import { Fragment, memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getTranslation } from "@/content/model/getTranslation";
import { Card } from "@/design/components/Card/Card";
import { Separator } from "@/design/components/Separator/Separator";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Currency, plainNumber } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";
import { useHideAmounts } from "../../components/HideAmountsButton/useHideAmounts";
import { PortfolioPerformance } from "../../components/PortfolioPerformance/PortfolioPerformance";
import { amountText, getPriceChange } from "../../model/money";
import type { PortfolioItem } from "../../model/Portfolio";
import { PortfolioIssueArticle } from "./PortfolioIssueArticle";

/** The minimum width of the name column on a holding's card, enough for a name of ten letters. */
const NAMES_WIDTH = 112;

type PortfolioIssueCardProps = {
  issue: PortfolioItem;
  /**
   * Whether a portfolio card shows the reader's holding in a security instead of its market price
   * and news.
   */
  positions: boolean;
  /** Returns the address of what `onPress` opens. */
  addressOfIssue: (issueUrn: string) => string | undefined;
  onPress: (issueUrn: string) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Renders one holding. The card is memoised, so it does not re-render when more holdings load or
 * another holding's price changes.
 */
export const PortfolioIssueCard = memo(function PortfolioIssueCard({
  issue,
  positions,
  addressOfIssue,
  onPress,
  testID,
  style,
}: PortfolioIssueCardProps) {
  const { inset1, portfolioArticleBackground, separator } = useTheme().mainTheme.colors;
  const articles = positions ? [] : issue.relatedArticle;
  return (
    <Card style={[styles.card, { backgroundColor: inset1 }, style]} testID={testID}>
      <Touchable
        role="button"
        href={addressOfIssue(issue.urn)}
        onPress={() => onPress(issue.urn)}
        pressedOpacity={0.5}
        style={styles.row}
      >
        <View style={styles.names}>
          <StyledText
            fontClass={FontClass.UiCell1}
            numberOfLines={positions ? 1 : 2}
            selectable={false}
          >
            {getTranslation(issue.shortName)}
          </StyledText>
          {positions && <PositionValue value={issue.currentValue} />}
        </View>
        {positions ? <Counter amount={issue.amount} /> : <Price issue={issue} />}
      </Touchable>
      {articles.length > 0 && (
        <View
          style={[
            styles.articles,
            { backgroundColor: portfolioArticleBackground, borderTopColor: separator },
          ]}
        >
          {articles.map((article, index) => (
            <Fragment key={article.urn}>
              {index > 0 && <Separator top={Metrics.margins.small} bottom={0} />}
              <PortfolioIssueArticle article={article} />
            </Fragment>
          ))}
        </View>
      )}
    </Card>
  );
});

function PositionValue({ value }: { value?: number }) {
  const { hideAmounts } = useHideAmounts();
  return (
    <StyledText fontClass={FontClass.UiCell3} selectable={false}>
      {`${i18n.t("wallet.position")} ${amountText(value, Currency.EUR, hideAmounts)}`}
    </StyledText>
  );
}

function Counter({ amount }: { amount?: number }) {
  const { primaryUiElement } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.counter, { borderBottomColor: primaryUiElement }]}>
      <StyledText fontClass={FontClass.UiCell2} color={primaryUiElement} selectable={false}>
        {`×\u00a0${amount === undefined ? "-" : plainNumber(amount)}`}
      </StyledText>
    </View>
  );
}

/** Market prices are public, so they are shown even when amounts are hidden. */
const Price = ({ issue }: { issue: PortfolioItem }) => (
  <PortfolioPerformance
    title={amountText(issue.currentExchangeRate, issue.currency)}
    yieldValue={getPriceChange(issue.currentExchangeRate, issue.previousCloseValue)}
    yieldPercentage={issue.previousClosePercentage}
    yieldIncrease={issue.isPreviousCloseIncrease}
    yieldDecrease={issue.isPreviousCloseDecrease}
    titleFontClass={FontClass.UiCell2}
    valuesFontClass={FontClass.UiCell3}
    style={styles.price}
  />
);

const { base, small, tiny } = Metrics.margins;

const styles = StyleSheet.create({
  card: { padding: 0, borderColor: "transparent", overflow: "hidden" },
  // On a holding's card, figures that do not fit beside the security's name move below it.
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: base,
    rowGap: tiny,
    padding: base,
  },
  names: { flexGrow: 1, flexBasis: NAMES_WIDTH * device.fontScale, maxWidth: "100%", gap: tiny },
  counter: { marginLeft: "auto", borderBottomWidth: 1 },
  price: {
    marginLeft: "auto",
    maxWidth: "100%",
    flexDirection: "column",
    flexWrap: "nowrap",
    alignItems: "flex-end",
  },
  articles: { borderTopWidth: 1, paddingHorizontal: base, paddingBottom: small },
});
