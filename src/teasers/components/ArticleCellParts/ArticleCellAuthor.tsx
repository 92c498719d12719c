import { StyleSheet, View } from "react-native";
import { getAuthorName } from "@/content/model/article/getAuthorName";
import { getTranslation } from "@/content/model/getTranslation";
import { isIos } from "@/core/config/buildConfig";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { FontClass } from "@/design/theme/FontClass";
import { useArticleCellContext } from "./ArticleCellContext";

export function ArticleCellAuthor({ textColor }: { textColor?: string }) {
  const author = useArticleCellContext()?.article?.authors?.[0];
  if (!author) return null;
  const lines = {
    fontClass: FontClass.ContentPhotoCaption,
    color: textColor,
    numberOfLines: 3,
    ellipsizeMode: "tail",
    selectable: false,
  } as const;
  return (
    <View accessible={isIos()}>
      <StyledText {...lines} style={styles.name}>
        {getAuthorName(author)}
      </StyledText>
      {author.function && <StyledText {...lines}>{getTranslation(author.function)}</StyledText>}
    </View>
  );
}

const styles = StyleSheet.create({ name: { marginTop: 6 } });
