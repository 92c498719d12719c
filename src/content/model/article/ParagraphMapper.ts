import { copyTexts } from "@/core/mapping/copyTexts";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import { transformOptional } from "@/core/mapping/optional";
import { signedNumberStringPercentage } from "@/design/formats/numbers";
import { Colors } from "@/design/theme/colors";
import { HtmlValidator } from "../html/HtmlValidator";
import { htmlToPlainText } from "../html/htmlToPlainText";
import { getStockProgression, StockProgression } from "../issue/StockProgression";
import { embeddedToSimpleImage } from "../media/images";
import type { Embedded, NumberCitation } from "./Embedded";
import { type Paragraph, ParagraphType } from "./Paragraph";

/** Matches a placeholder in an article's text that the app replaces with a stock quote. */
export const issuesRegex = /(?<!\[)\[{2,}urn:issue:(\d+)\]{2,}/g;

const boldEndRegex = new RegExp(`(${issuesRegex.source}\\s*)(</(?:strong|b)>)`, "g");

/** Matches a line break, or the boundary between two paragraphs or list items. */
const lineEndRegex = /<\/(?:p|li|ul|ol|h\d)>(?=<\w)|<br\b[^>]*>/gi;

export const cleanParagraphContent = (html: string): string =>
  htmlToPlainText(html.replace(issuesRegex, "").replace(lineEndRegex, "\n"));

const classNames = {
  [StockProgression.INCREASE]: "increase",
  [StockProgression.DECREASE]: "decrease",
  [StockProgression.NONE]: "neutral",
} as const;

const getPercentageClassName = (percentage?: number) => classNames[getStockProgression(percentage)];

const escapeHtml = (text: string) => text.replaceAll("&", "&amp;").replaceAll("<", "&lt;");

/** Replaces each quote marker in a text with a link showing a security's ticker and day change. */
function formatContent(html: string, issues: Embedded["issues"]): string {
  if (!html.includes("[[")) return html;
  return html.replace(boldEndRegex, "$3&nbsp;$1").replace(issuesRegex, (_marker, id: string) => {
    const urn = `urn:issue:${id}`;
    const issue = issues?.find((candidate) => candidate.urn === urn);
    if (!issue) return "";
    const percentage = issue.values.dayChangePercentage;
    const quote = `${escapeHtml(issue.ticker)}&nbsp;${signedNumberStringPercentage(percentage)}`;
    const link = `<a href="${urn}" class="plain-link">&nbsp;${quote}&nbsp;</a>`;
    return `&nbsp;<span class=${getPercentageClassName(percentage)}>&nbsp;${link}&nbsp;</span> `;
  });
}

type Source = Pick<Paragraph, "urn" | "aspectRatio"> & { content?: string };

/** The fields of an article paragraph that the app computes instead of taking them from the API. */
type Built = Pick<Paragraph, "originalContent" | "content" | "subtype" | "label">;

type Builder = (paragraph: Source, embedded?: Embedded) => Built | undefined;

type ObjectOf<Field extends keyof Embedded> = NonNullable<Embedded[Field]>[number];

function findObject<Field extends keyof Embedded>(
  field: Field,
  { urn }: Source,
  embedded?: Embedded,
): ObjectOf<Field> | undefined {
  const objects = (embedded?.[field] ?? []) as { urn?: string }[];
  return urn ? (objects.find((object) => object.urn === urn) as ObjectOf<Field>) : undefined;
}

/** Returns a function that sets a paragraph's content to the JSON of the object that it embeds. */
const jsonOf =
  (field: keyof Embedded): Builder =>
  (paragraph, embedded) => ({
    originalContent: JSON.stringify(findObject(field, paragraph, embedded)),
  });

/**
 * Returns a function that builds a paragraph's content from the embedded object that the paragraph
 * refers to. If that object is missing, the paragraph keeps the content from the API.
 */
const builtFrom =
  <Field extends keyof Embedded>(
    field: Field,
    build: (object: ObjectOf<Field>, paragraph: Source) => Built | undefined,
  ): Builder =>
  (paragraph, embedded) => {
    const object = findObject(field, paragraph, embedded);
    return object && build(object, paragraph);
  };

const buildText: Builder = ({ content }, embedded) => {
  if (!content || !embedded) return undefined;
  const html = HtmlValidator.validate(content);
  return {
    originalContent: cleanParagraphContent(html),
    content: formatContent(html, embedded.issues),
  };
};

function colorOf({ number }: NumberCitation): string {
  const isNegative = number.match(/-?\d/)?.[0].startsWith("-");
  return isNegative ? Colors.red : Colors.green;
}

const builders: Partial<Record<ParagraphType, Builder>> = {
  [ParagraphType.TEXT]: buildText,
  [ParagraphType.HEADING]: ({ content }) => ({ originalContent: content }),
  [ParagraphType.HTML]: builtFrom("html", ({ html, subtype, label }) =>
    html ? { originalContent: html, subtype, label } : undefined,
  ),
  [ParagraphType.CITATION]: jsonOf("citations"),
  [ParagraphType.IMAGE]: builtFrom("images", (image, { aspectRatio }) => ({
    originalContent: JSON.stringify(embeddedToSimpleImage(image, aspectRatio)),
  })),
  [ParagraphType.YOUTUBE]: jsonOf("youTubeVideos"),
  [ParagraphType.TWEET]: builtFrom("tweets", ({ tweetId }) => ({ originalContent: tweetId })),
  [ParagraphType.NUMBER_CITATION]: builtFrom("numberCitations", (citation) => ({
    originalContent: JSON.stringify({ ...citation, color: colorOf(citation) }),
  })),
  [ParagraphType.RELATED_ARTICLES]: builtFrom("relatedArticles", ({ articles }) =>
    articles ? { originalContent: JSON.stringify(articles) } : undefined,
  ),
  [ParagraphType.EDITORIAL_ARTICLE]: (paragraph, embedded) => ({
    originalContent: findObject("editorialArticles", paragraph, embedded),
  }),
  [ParagraphType.LOCATION]: jsonOf("locations"),
  [ParagraphType.SLIDER]: jsonOf("sliders"),
  [ParagraphType.INLINE_STORY]: jsonOf("inlineStories"),
  [ParagraphType.URL_BLOCK]: jsonOf("urlBlocks"),
};

/** Paragraphs of these types hold their own text. The others show an embedded object. */
const textTypes = new Set<unknown>([ParagraphType.TEXT, ParagraphType.HEADING]);

/**
 * The database stores the paragraphs of all articles together by their keys. The URN of an embedded
 * object serves as a key, since every paragraph with that URN shows the same object. Only a picture
 * can have another caption in another article, and texts can differ although their URNs are the same.
 */
function keyOf(type: ParagraphType, own: string | undefined, urn: string, index?: number): string {
  if (!own || textTypes.has(type)) return `${urn}_${index}`;
  return type === ParagraphType.IMAGE ? `${urn}_${own}` : own;
}

/** The URN and embedded objects of the article or blog post that contains the paragraphs. */
type Context = { urn?: unknown; embedded?: Embedded };

export const ParagraphMapper = new Mapper<Paragraph, Context>(
  "ParagraphMapper",
  (json, _view, { urn, embedded }, index) => {
    const hasText = textTypes.has(json.type);
    if (hasText && typeof (json.content ?? "") !== "string") return undefined;
    const fields = copyTexts(json, ["type"], ["urn", "content", "aspectRatio"]);
    const source = fields as Source;
    const type = json.type as ParagraphType;
    const built = builders[type]?.(source, embedded);
    const isHtml = type === ParagraphType.HTML;
    return {
      ...fields,
      key: keyOf(type, source.urn, `${urn}`, index),
      position: transformOptional(json.position, String),
      ...(built && {
        content: built.content || built.originalContent,
        originalContent: built.originalContent,
        subtype: built.subtype,
        label: built.label,
      }),
      template: isHtml ? findObject("html", source, embedded)?.template : undefined,
    };
  },
);

/** Maps the paragraphs of an article or blog post. An embedded object that comes twice is kept once. */
export const mapParagraphs = (list: unknown, context: Context): Paragraph[] | undefined =>
  transformOptional(ParagraphMapper.mapArray(list, context), (paragraphs) =>
    getUniqueArrayBy(paragraphs, "key"),
  );
