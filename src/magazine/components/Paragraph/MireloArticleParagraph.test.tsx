import { render } from "@testing-library/react";
import { Provider } from "react-redux";
import { createStore } from "redux";
import type { Embedded } from "@/content/model/article/Embedded";
import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";
import { MireloArticleParagraph } from "./MireloArticleParagraph";

const KEY = "urn:object:1";
const embedded = {
  urlBlocks: [{ urn: KEY, urls: [{ url: "https://a.b", title: "Reserveren" }] }],
  videos: [{ urn: KEY, title: "Film" }],
} as Embedded;

function draw(paragraph: Omit<Paragraph, "key">, objects?: Embedded) {
  const { container } = render(
    <Provider store={createStore(() => ({}))}>
      <MireloArticleParagraph
        paragraph={{ ...paragraph, key: KEY }}
        urn="urn:article:1"
        embedded={objects}
      />
    </Provider>,
  );
  return container.textContent;
}

const quote = JSON.stringify({ urn: KEY, content: "Ik kook geen menu.", function: "chef" });
const figure = JSON.stringify({ urn: KEY, number: "8", title: "Stoelen" });

test.each<[ParagraphType, string | undefined, string, string]>([
  [ParagraphType.HEADING, "Eerst het brood", "Eerst het brood", "Eerst het brood"],
  [ParagraphType.TEXT, "<p>De <em>tafel</em></p>", "De tafel", "De tafel"],
  [ParagraphType.CITATION, quote, "Ik kook geen menu.chef", "Ik kook geen menu.chef"],
  [ParagraphType.CITATION, "no JSON", "", ""],
  [ParagraphType.NUMBER_CITATION, figure, "8Stoelen", "8Stoelen"],
  [ParagraphType.URL_BLOCK, undefined, "LinksReserveren", ""],
  [ParagraphType.SLIDER, undefined, "", ""],
  [ParagraphType.VIDEO, "{}", "", ""],
])("%s %s, in an article and in a box inside it", (type, content, inArticle, inBox) => {
  expect(draw({ type, content }, embedded)).toBe(inArticle);
  expect(draw({ type, content })).toBe(inBox);
});
