import { type RouteProp, useRoute } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { fitWords, LetterWidth } from "@/design/theme/fitWords";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import type { Routes } from "@/navigation/model/routes";
import { MagazineFrame } from "../../components/MagazineFrame/MagazineFrame";
import { MireloSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { TopicFeed } from "../../components/TopicFeed/TopicFeed";
import { categoryTracking } from "../../model/feedTracking";

/** Lists the articles about a topic that has no tab. */
export function MireloSubCategoryScreen() {
  const { mireloTheme } = useTheme();
  const { taxonomyUrn, title } = useRoute<RouteProp<Routes, "MireloSubCategory">>().params;
  const size = fitWords(title, mireloTextStyles(mireloTheme).s3, ROOM, LetterWidth.condensed);
  return (
    <MagazineFrame>
      <TopicFeed
        keepsAds
        taxonomyUrn={taxonomyUrn}
        category={title}
        tracking={categoryTracking}
        skeleton={<MireloSkeletonLoader />}
        header={
          <View style={[styles.header, { borderTopColor: mireloTheme.colors.separator }]}>
            <MireloText
              role="heading"
              aria-level={1}
              fontClass={MireloFontClass.S3}
              style={[styles.title, size]}
            >
              {title}
            </MireloText>
          </View>
        }
      />
    </MagazineFrame>
  );
}

const { base } = Metrics.margins;
const ROOM = Metrics.screenWidth - 2 * base;

const styles = StyleSheet.create({
  header: { margin: base, paddingTop: base, borderTopWidth: 3 },
  title: { textAlign: "center" },
});
