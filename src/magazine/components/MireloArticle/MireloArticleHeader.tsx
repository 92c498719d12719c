import { StyleSheet, View } from "react-native";
import { type Article, AssetType } from "@/content/model/article/Article";
import { readPlainText } from "@/content/model/html/readPlainText";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { ArticleTestIds } from "@/design/testIds/article";
import { BrandHeader } from "../BrandHeader/BrandHeader";
import { ImageSlider } from "../ImageSlider/ImageSlider";
import { MagazineAd } from "../MagazineAd/MagazineAd";
import { MireloCaption } from "../MireloCaption/MireloCaption";
import { MireloArticleIntro } from "./MireloArticleIntro";
import { useLeaveForMagazine } from "./useLeaveForMagazine";

type MireloArticleHeaderProps = {
  article: Article;
  /** True while the full article is loading and only its summary from a list is available. */
  isLoading: boolean;
  isSwiperFocused?: boolean;
};

/** The header of a magazine article, with the magazine's logo, the images and the title. */
export function MireloArticleHeader({
  article,
  isLoading,
  isSwiperFocused,
}: MireloArticleHeaderProps) {
  const leave = useLeaveForMagazine();
  return (
    <View>
      <BrandHeader onLogoPress={leave} isSwiperFocused={isSwiperFocused} style={styles.brand} />
      <View style={styles.asset}>
        <MainAsset article={article} isLoading={isLoading} />
      </View>
      <MireloArticleIntro article={article} />
      <MagazineAd place="top" article={article} isFocused={isSwiperFocused} />
    </View>
  );
}

function MainAsset({ article, isLoading }: MireloArticleHeaderProps) {
  const { mainAsset, mainImage, embedded } = article;
  if (mainAsset?.type === AssetType.SLIDER) {
    const slider = embedded?.sliders?.find(({ urn }) => urn === mainAsset.urn);
    // Until the article has loaded, the image slider shows only the article's main image.
    const cover = isLoading && mainImage ? [mainImage] : undefined;
    return <ImageSlider images={slider?.images ?? cover} />;
  }
  if (!mainImage) return null;
  return (
    <>
      <CachedImage
        source={getImageUrl(mainImage, AspectRatio._4_3, Metrics.safeTabletWidth)}
        alt={readPlainText(mainImage.caption)}
        width={Metrics.safeTabletWidth}
        aspectRatio={AspectRatio._4_3}
        testID={ArticleTestIds.image}
      />
      <MireloCaption html={mainImage.caption} />
    </>
  );
}

const styles = StyleSheet.create({
  // The magazine's logo bar needs no top padding here, because the article screen already starts
  // below the status bar.
  brand: { paddingTop: 0 },
  asset: {
    ...readableColumn,
    marginBottom: Metrics.margins.xlarge,
  },
});
