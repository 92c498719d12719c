import { StyleSheet, View } from "react-native";
import { EmbeddedTweet } from "@/article/components/EmbeddedTweet/EmbeddedTweet";
import { readRecord } from "@/article/model/embeddedRecords";
import type { Article } from "@/content/model/article/Article";
import type {
  Citation,
  Embedded,
  NumberCitation,
  YouTubeVideo,
} from "@/content/model/article/Embedded";
import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";
import type { SimpleImage } from "@/content/model/media/SimpleImage";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { MagazineAd } from "../MagazineAd/MagazineAd";
import { LocationParagraph } from "./LocationParagraph";
import { MireloAudioParagraph } from "./MireloAudioParagraph";
import { MireloCitationParagraph } from "./MireloCitationParagraph";
import { MireloHtmlParagraph } from "./MireloHtmlParagraph";
import { MireloImageParagraph } from "./MireloImageParagraph";
import { MireloInlineStory } from "./MireloInlineStory";
import { MireloInsetbox } from "./MireloInsetbox";
import { MireloSliderParagraph } from "./MireloSliderParagraph";
import { MireloTextParagraph } from "./MireloTextParagraph";
import { MireloUrlBlock } from "./MireloUrlBlock";
import { MireloVideoParagraph } from "./MireloVideoParagraph";
import { NumberCitationParagraph } from "./NumberCitationParagraph";

type MireloArticleParagraphProps = {
  paragraph: Paragraph;
  /** The URN of the article that contains the paragraph. */
  urn: string;
  /**
   * The images and other content embedded in the article, which its paragraphs refer to. This prop
   * is not passed to paragraphs inside an inset box.
   */
  embedded?: Embedded;
  /** The article that contains the paragraph, which is needed for ad targeting. */
  article?: Article;
  /** Whether the paragraph's article is the one currently shown in the article swiper. */
  isSwiperFocused?: boolean;
};

/** Renders a magazine paragraph by its type. Unknown or incomplete paragraphs render nothing. */
export function MireloArticleParagraph({
  paragraph,
  urn,
  embedded,
  article,
  isSwiperFocused,
}: MireloArticleParagraphProps) {
  const { content, key, type } = paragraph;
  const named = <Item extends { urn?: string }>(items?: Item[]) =>
    key ? items?.find((item) => item.urn === key) : undefined;
  const ad = { article, isFocused: isSwiperFocused };

  switch (type) {
    case ParagraphType.HEADING:
    case ParagraphType.TEXT:
      return content ? (
        <MireloTextParagraph
          content={String(content)}
          isHeaderType={type === ParagraphType.HEADING}
          urn={urn}
        />
      ) : null;
    case ParagraphType.IMAGE: {
      const image = readRecord<SimpleImage>(content);
      return image && <MireloImageParagraph urn={urn} image={image} />;
    }
    case ParagraphType.CITATION: {
      const citation = readRecord<Citation>(content);
      return citation && <MireloCitationParagraph citation={citation} />;
    }
    case ParagraphType.NUMBER_CITATION: {
      const citation = readRecord<NumberCitation>(content);
      return citation && <NumberCitationParagraph citation={citation} />;
    }
    case ParagraphType.YOUTUBE: {
      const video = readRecord<YouTubeVideo>(content);
      return video && <MireloVideoParagraph video={video} />;
    }
    case ParagraphType.TWEET:
      return content ? (
        <View style={styles.tweet}>
          <EmbeddedTweet id={String(content)} backgroundColor="transparent" />
        </View>
      ) : null;
    case ParagraphType.HTML: {
      const embed = named(embedded?.html);
      return embed && <MireloHtmlParagraph embed={embed} />;
    }
    case ParagraphType.INSETBOX: {
      const box = named(embedded?.insetboxes);
      return (
        box && (
          <MireloInsetbox
            fetch
            urn={box.articleUrn}
            drawParagraph={(inner) => (
              <MireloArticleParagraph key={inner.key} urn={box.articleUrn} paragraph={inner} />
            )}
          />
        )
      );
    }
    case ParagraphType.LOCATION: {
      const location = named(embedded?.locations);
      return location && <LocationParagraph location={location} />;
    }
    case ParagraphType.SLIDER: {
      const slider = named(embedded?.sliders);
      return slider && <MireloSliderParagraph slider={slider} />;
    }
    case ParagraphType.INLINE_STORY: {
      const story = named(embedded?.inlineStories);
      return story && <MireloInlineStory fetch urn={story.articleUrn} label={story.label} />;
    }
    case ParagraphType.AUDIO: {
      const audio = named(embedded?.audio);
      return audio && <MireloAudioParagraph audio={audio} />;
    }
    case ParagraphType.URL_BLOCK: {
      const block = named(embedded?.urlBlocks);
      return block && <MireloUrlBlock block={block} />;
    }
    case ParagraphType.ADVERTISEMENT: {
      const place = named(embedded?.advertisement);
      return place && <MagazineAd {...ad} place={place} />;
    }
    case ParagraphType.BILLBOARD:
      return <MagazineAd {...ad} place="billboard" />;
    case ParagraphType.VIDEO_AD:
      return (
        <View style={styles.column}>
          {/*
           * The pager also mounts the neighbouring articles. A video ad loads only in the article
           * that is on screen.
           */}
          <MagazineAd article={article} place="outstream" isFocused={Boolean(isSwiperFocused)} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  tweet: { marginBottom: Metrics.baseMargin },
  column: { ...readableColumn },
});
