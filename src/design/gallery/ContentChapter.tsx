import { Suspense } from "react";
import { View } from "react-native";
import { AspectRatio } from "@/core/config/images";
import { CachedImage } from "../components/CachedImage/CachedImage";
import { Card } from "../components/Card/Card";
import { Cta } from "../components/Cta/Cta";
import { Divider } from "../components/Divider/Divider";
import { EmptyState } from "../components/EmptyState/EmptyState";
import { AccessDeniedError } from "../components/errors/AccessDeniedError";
import { DefaultError } from "../components/errors/DefaultError";
import { GeneralError } from "../components/errors/GeneralError";
import { OfflineError } from "../components/errors/OfflineError";
import { ProfileError } from "../components/errors/ProfileError";
import { Loader } from "../components/Loader/Loader";
import { MenuToolbar } from "../components/MenuToolbar/MenuToolbar";
import { Separator } from "../components/Separator/Separator";
import { SkeletonLine } from "../components/SkeletonLine/SkeletonLine";
import { StyledText } from "../components/StyledText/StyledText";
import { TableSidebar } from "../components/TableSidebar/TableSidebar";
import { lazyComponent } from "../lazyComponent";
import { i18n } from "../texts/i18n";
import { FontClass } from "../theme/FontClass";
import { Icons } from "../theme/icons";
import { useTheme } from "../theme/useTheme";
import { showToast } from "../toast";
import { Plate, Plates } from "./Plate";
import { Section } from "./Section";

// The gallery imports this component lazily, because src/design may not statically import from the
// app's higher layers.
const TitleHeaderCta = lazyComponent(
  async () => (await import("@/teasers/components/TitleHeaderCta/TitleHeaderCta")).TitleHeaderCta,
);

const retry = () => showToast(i18n.t("general.tryAgain"));

export function ContentChapter({ number }: { number: number }) {
  const { separator, inset2 } = useTheme().mainTheme.colors;
  return (
    <Section
      number={number}
      title="Content and its absence"
      intro="What frames a story, and what stands in its place while it loads, when it fails and when there is none."
    >
      <Plates>
        <Plate name="MenuToolbar">
          <MenuToolbar
            title={i18n.t("pages.help")}
            rightIcon={{ icon: Icons.Close, onPress: retry, text: i18n.t("general.ok") }}
          />
        </Plate>
        <Plate name="TitleHeaderCta, Info and Toast">
          <Suspense>
            <TitleHeaderCta
              title={i18n.t("markets.overview.market")}
              titleFontClass={FontClass.Segment18Bold}
              icon={Icons.Gift}
              isLive
              liveText={i18n.t("markets.overview.live")}
              info={{
                title: i18n.t("markets.overview.toast.main.title"),
                description: i18n.t("markets.overview.toast.main.description"),
                ctaText: [i18n.t("markets.overview.toast.main.updateWatchlistCta")],
                cta: [{ onPress: retry }],
              }}
              ctaText={i18n.t("markets.overview.walletCta")}
              ctaOnPress={retry}
            />
          </Suspense>
        </Plate>
        <Plate name="Cta">
          <Cta title={i18n.t("news.opinion.ctaTitle")} onPress={retry} />
        </Plate>
        <Plate name="Card" style={{ backgroundColor: inset2 }}>
          <Card onPress={retry}>
            <StyledText fontClass={FontClass.UiCell1}>{i18n.t("wallet.list.add")}</StyledText>
          </Card>
        </Plate>
        <Plate name="CachedImage">
          <CachedImage
            source="/images/market/1?v=1&ratio=16/9&width=640"
            width={286}
            aspectRatio={AspectRatio._16_9}
          />
        </Plate>
        <Plate name="CachedImage, placeholder">
          <CachedImage width={286} aspectRatio={AspectRatio._16_9} />
        </Plate>
        <Plate name="Separator and Divider">
          <Separator />
          <Divider color={separator} marginVertical={16} />
        </Plate>
        <Plate name="SkeletonLine">
          <SkeletonLine />
          <SkeletonLine width="60%" />
        </Plate>
        <Plate name="Loader">
          <View style={{ height: 160 }}>
            <Loader description={i18n.t("downloadBox.downloading.title")} />
          </View>
        </Plate>
        <Plate name="GeneralError">
          <GeneralError onActionPress={retry} />
        </Plate>
        <Plate name="OfflineError">
          <OfflineError onActionPress={retry} />
        </Plate>
        <Plate name="DefaultError with a reference" style={{ minHeight: 240 }}>
          <DefaultError
            icon={Icons.Alert}
            title={i18n.t("errors.general.description")}
            description={i18n.t("newspaper.kiosk.error")}
            errorCode="E-104"
          />
        </Plate>
        <Plate name="ProfileError" style={{ minHeight: 320 }}>
          <ProfileError
            icon={Icons.Person}
            title={i18n.t("profile.title")}
            description={i18n.t("profile.description_1")}
            buttonText={i18n.t("profile.login")}
            onActionPress={retry}
          />
        </Plate>
        <Plate name="EmptyState">
          <EmptyState
            iconName={Icons.BookmarkAdd}
            iconSize={70}
            opacity={0.4}
            title={i18n.t("profile.bookmarks.header")}
            description={i18n.t("profile.bookmarks.intro")}
          />
        </Plate>
        <Plate name="AccessDeniedError">
          <AccessDeniedError
            page={i18n.t("errors.accessDenied.page.newspaper")}
            icon={Icons.Newspaper}
            onActionPress={retry}
          />
        </Plate>
        <Plate name="TableSidebar">
          <TableSidebar>
            <StyledText fontClass={FontClass.UiBody2} style={{ padding: 16 }}>
              {i18n.t("profile.personalizedNews.filter.intro1")}
            </StyledText>
          </TableSidebar>
        </Plate>
      </Plates>
    </Section>
  );
}
