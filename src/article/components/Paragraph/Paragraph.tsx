import { StyleSheet, View } from "react-native";
import type {
  Citation,
  EditorialArticle,
  NumberCitation,
  YouTubeVideo,
} from "@/content/model/article/Embedded";
import { ParagraphType } from "@/content/model/article/Paragraph";
import type { SimpleImage } from "@/content/model/media/SimpleImage";
import { Metrics } from "@/design/metrics";
import { PodcastCell } from "@/media/components/PodcastCell/PodcastCell";
import { readRecord, recordingOf } from "../../model/embeddedRecords";
import { ArticleAd } from "../ArticleAd/ArticleAd";
import { OutstreamVideo } from "../ArticleAd/OutstreamVideo";
import { ArticleInlineVideo } from "../ArticleInlineVideo/ArticleInlineVideo";
import { EmbeddedTweet } from "../EmbeddedTweet/EmbeddedTweet";
import { InlineStory } from "../InlineStory/InlineStory";
import { RelatedArticleParagraph } from "../RelatedArticles/RelatedArticleParagraph";
import { YoutubeIFrame } from "../YoutubeIFrame/YoutubeIFrame";
import { ArticleParagraph } from "./ArticleParagraph";
import { CitationParagraph } from "./CitationParagraph";
import { EditorialArticleComponent } from "./EditorialArticleComponent";
import { HtmlParagraph } from "./HtmlParagraph";
import { ImageParagraph } from "./ImageParagraph";
import { Insetbox } from "./Insetbox";
import { NumberCitationParagraph } from "./NumberCitationParagraph";
import type { ParagraphProps } from "./ParagraphProps";

/** Renders a paragraph by its type. Unknown or incomplete paragraphs render nothing. */
export function Paragraph(props: ParagraphProps) {
  const {
    paragraph,
    embedded,
    article,
    articleUrn,
    isSwiperFocused: isFocused,
    selectable,
  } = props;
  const { content, key } = paragraph;
  const named = <Item extends { urn?: string }>(items?: Item[]) =>
    key ? items?.find(({ urn }) => urn === key) : undefined;

  switch (paragraph.type) {
    case ParagraphType.HEADING:
    case ParagraphType.TEXT:
      return <ArticleParagraph {...props} />;
    case ParagraphType.HTML:
      return <HtmlParagraph {...props} />;
    case ParagraphType.CITATION: {
      const citation = readRecord<Citation>(content);
      return citation && <CitationParagraph citation={citation} selectable={selectable} />;
    }
    case ParagraphType.NUMBER_CITATION: {
      const citation = readRecord<NumberCitation & { color: string }>(content);
      return citation && <NumberCitationParagraph citation={citation} selectable={selectable} />;
    }
    case ParagraphType.IMAGE: {
      const image = readRecord<SimpleImage>(content);
      return image && <ImageParagraph {...props} image={image} />;
    }
    case ParagraphType.YOUTUBE: {
      const video = readRecord<YouTubeVideo>(content);
      return video && <YoutubeIFrame video={video} />;
    }
    case ParagraphType.TWEET:
      return content ? <EmbeddedTweet id={String(content)} onLoad={props.onLoad} /> : null;
    case ParagraphType.EDITORIAL_ARTICLE: {
      const editorial = readRecord<EditorialArticle>(content);
      return editorial && <EditorialArticleComponent editorialArticle={editorial} />;
    }
    case ParagraphType.INSETBOX: {
      const box = named(embedded?.insetboxes);
      return (
        box && (
          <Insetbox
            fetch
            urn={box.articleUrn}
            articleUrn={articleUrn}
            drawParagraph={(inner) => <Paragraph key={inner.paragraph.key} {...inner} />}
          />
        )
      );
    }
    case ParagraphType.INLINE_STORY: {
      const story = named(embedded?.inlineStories);
      return (
        story && (
          <InlineStory urn={story.articleUrn} label={story.label} position={paragraph.position} />
        )
      );
    }
    case ParagraphType.RELATED_ARTICLES:
      return (
        props.weekendArticle && (
          <RelatedArticleParagraph
            articles={named(embedded?.relatedArticles)?.articles}
            isLast={props.isLastRelatedParagraphItem}
          />
        )
      );
    case ParagraphType.AUDIO: {
      const audio = named(embedded?.audio);
      return (
        audio && (
          <PodcastCell podcast={recordingOf(audio)} isInteractive containerStyle={styles.audio} />
        )
      );
    }
    case ParagraphType.ADVERTISEMENT: {
      const place = named(embedded?.advertisement);
      return place && <ArticleAd place={place} article={article} isFocused={isFocused} />;
    }
    case ParagraphType.BILLBOARD:
      return <ArticleAd place="billboard" article={article} isFocused={isFocused} />;
    case ParagraphType.VIDEO_AD:
      return embedded?.videos?.length ? null : (
        <OutstreamVideo article={article} isFocused={isFocused} />
      );
    case ParagraphType.VIDEO: {
      const video = named(embedded?.videos);
      return (
        video && (
          <View style={styles.video}>
            <ArticleInlineVideo video={video} article={article} isFocused={isFocused} />
          </View>
        )
      );
    }
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  video: { marginBottom: Metrics.baseMargin },
  audio: { margin: Metrics.baseMargin },
});
