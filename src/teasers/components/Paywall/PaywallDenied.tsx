import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { useSelector } from "react-redux";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import type { PodcastPlaylist } from "@/content/model/media/Podcast";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { shadow } from "@/design/shadow";
import { ArticleTestIds } from "@/design/testIds/article";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";
import { ArticleDate } from "../ArticleDate/ArticleDate";
import { PaywallCard } from "./PaywallCard";
import { PaywallDeniedModal } from "./PaywallDeniedModal";
import { infoContainerWidth, popoverHeight } from "./paywallSizes";

const { base, small, xsmall } = Metrics.margins;
const ids = ArticleTestIds.paywall;

type Preview = {
  article?: Article;
  blog?: BlogArticle;
  playlist?: Pick<PodcastPlaylist, "title" | "description">;
};

type PaywallDeniedProps = Preview & {
  /** Called when a logged-out reader presses the login button. */
  action: () => void;
};

/** Shows a preview of paywalled content, with a login card or a subscription offer. */
export function PaywallDenied({ action, ...preview }: PaywallDeniedProps) {
  const { background, screen, icon } = useTheme().mainTheme.colors;
  const height = useWindowDimensions().height * popoverHeight;
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { urn } = preview.article ?? preview.blog ?? {};
  return (
    <View style={[styles.fill, { backgroundColor: screen }]} testID={ids.view}>
      <ScrollView
        // Bottom padding lets the reader scroll the whole article preview above the paywall card.
        contentContainerStyle={[styles.preview, { paddingBottom: 2 * height }]}
      >
        <PreviewTexts {...preview} />
      </ScrollView>
      <View style={[styles.popover, { backgroundColor: background }]}>
        <Icon
          name={isLoggedIn ? Icons.Newspaper : Icons.Person}
          size={0.65 * height}
          color={icon}
          style={[styles.decoration, isLoggedIn ? { right: base } : { left: base }]}
        />
      </View>
      {isLoggedIn ? <PaywallDeniedModal urn={urn} /> : <LoginCard onPress={action} />}
    </View>
  );
}

function PreviewTexts({ article, blog, playlist }: Preview) {
  const { primary } = useTheme().mainTheme.colors;
  if (article) {
    const { title, authorsString, createdOn, updatedOn, preview, intro } = article;
    return (
      <>
        <Title text={title} testID={ids.articleTitle} />
        {authorsString?.length ? (
          <StyledText
            fontClass={FontClass.UiCell4}
            style={styles.author}
            testID={ArticleTestIds.author}
          >
            {authorsString.join(", ")}
          </StyledText>
        ) : null}
        {createdOn && (
          <View style={styles.date}>
            <ArticleDate createdOn={createdOn} updatedOn={updatedOn} />
          </View>
        )}
        <Intro text={preview || intro} />
      </>
    );
  }
  if (blog) {
    return (
      <>
        <Title text={blog.title} testID={ids.blogTitle} />
        <Intro text={blog.preview || blog.intro} testID={ids.blogIntro} />
      </>
    );
  }
  if (!playlist) return <ActivityIndicator color={primary} aria-label={spoken("loading")} />;
  return (
    <>
      <Title text={playlist.title} testID={ids.articleTitle} />
      <Intro text={playlist.description} />
    </>
  );
}

type TextProps = { text?: string; testID?: string };

const Title = ({ text, testID }: TextProps) => (
  <StyledText
    role="heading"
    aria-level={1}
    fontClass={FontClass.ContentH1}
    style={styles.title}
    testID={testID}
  >
    {text}
  </StyledText>
);

const Intro = ({ text, testID }: TextProps) =>
  text ? (
    <StyledText fontClass={FontClass.ContentArticleDetailSubtitle} testID={testID}>
      {text}
    </StyledText>
  ) : null;

function LoginCard({ onPress }: { onPress: () => void }) {
  const { cta } = useTheme().mainTheme.colors;
  return (
    <PaywallCard width={infoContainerWidth}>
      <Touchable role="button" onPress={onPress}>
        <View style={styles.login}>
          <StyledText fontClass={FontClass.ContentH2} selectable={false}>
            {i18n.t("paywall.login.title")}
          </StyledText>
          <StyledText fontClass={FontClass.ContentBodyDefault} selectable={false}>
            {i18n.t("paywall.login.description")}
          </StyledText>
        </View>
        <View style={[styles.loginBar, { backgroundColor: cta }]}>
          <StyledText fontClass={FontClass.UiButton} selectable={false} style={styles.loginText}>
            {i18n.t("paywall.login.action")}
          </StyledText>
          <Icon name={Icons.ChevronRight} size={Metrics.icons.small} />
        </View>
      </Touchable>
    </PaywallCard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  preview: {
    ...readableColumn,
    paddingTop: Metrics.doubleBaseMargin,
    paddingHorizontal: Metrics.baseMargin,
  },
  title: { marginBottom: small },
  author: { marginBottom: base },
  date: { marginBottom: base, borderBottomWidth: 1, borderBottomColor: Colors.lightgray },
  popover: {
    ...shadow,
    height: `${100 * popoverHeight}%`,
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
  },
  decoration: { position: "absolute", bottom: base, opacity: 0.35 },
  login: { padding: base, gap: xsmall },
  loginBar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: base,
  },
  loginText: { flexShrink: 1 },
});
