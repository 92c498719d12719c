import { View } from "react-native";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { addressOfUrl, navigateToUrl } from "@/navigation/links/urlRouting";
import { NavigationService } from "@/navigation/navigationService";
import { Touchable } from "@/platform/views/touchable";
import { BlockHeader } from "@/teasers/components/BlockHeader/BlockHeader";
import { unlessSwiped } from "@/teasers/components/SwipeTouchableWithoutFeedback/isValidClickEvent";

/** Shows the cartoon of the day, which opens in full screen when pressed. */
export function CartoonBlock({ url, width }: { url?: string; width: number }) {
  if (!url) return null;
  const title = i18n.t("news.cartoon.title");
  return (
    <View style={{ paddingBottom: Metrics.margins.large }}>
      <BlockHeader
        title={title}
        ctaText={i18n.t("news.cartoon.ctaTitle")}
        ctaHref={addressOfUrl(i18n.t("news.cartoon.cta"))}
        ctaOnPress={() => navigateToUrl(i18n.t("news.cartoon.cta"))}
      />
      <Touchable
        role="button"
        onPress={unlessSwiped(() =>
          NavigationService.navigate("ArticleImages", { url, urn: "", imageUrn: "" }),
        )}
        pressedOpacity={0.2}
      >
        <CachedImage source={url} alt={title} width={width} autoHeight />
      </Touchable>
    </View>
  );
}
