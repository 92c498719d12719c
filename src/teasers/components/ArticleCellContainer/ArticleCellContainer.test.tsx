import { fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { ArticleType } from "@/content/model/article/ArticleType";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";
import type { CellArticle } from "../ArticleCellParts/ArticleCellContext";
import { BlogArticleCell } from "../BlogArticleCell/BlogArticleCell";
import { ArticleCellContainer } from "./ArticleCellContainer";

const mockNavigate = jest.fn();
let mockStored: CellArticle | undefined;
jest.mock("@/navigation/navigationService", () => ({
  NavigationService: { navigate: (...target: unknown[]) => mockNavigate(...target) },
}));
jest.mock("@/content/database/useStoredItem", () => ({
  useStoredArticle: () => ({ item: mockStored, isMissing: !mockStored }),
  useStoredBlog: () => ({ item: mockStored, isMissing: !mockStored }),
}));

const urn = "urn:article:1";
const issue = (id: number) => ({
  urn: `urn:issue:${id}`,
  ticker: "ABC",
  values: { dayChangePercentage: 1.5 },
});
const article = {
  urn,
  title: "The title",
  intro: "The intro",
  timestamp: "12:30",
  badges: [],
  mainImage: { url: "http://localhost/image?v=1" },
} as unknown as CellArticle;

type State = { recentlyRead?: Record<string, number>; showArticleReadStatus?: boolean };

function draw(
  stored: object | undefined,
  props: Partial<ComponentProps<typeof ArticleCellContainer>> = {},
  { recentlyRead = {}, showArticleReadStatus = true }: State = {},
) {
  mockStored = stored && ({ ...article, ...stored } as CellArticle);
  const user = { userSettings: { showArticleReadStatus } };
  const store = createStore(() => ({ recentlyRead, user }));
  const Cell = mockStored?.urn.includes("blog") ? BlogArticleCell : ArticleCellContainer;
  const cell = { urn, cellType: ArticleCellTypes.Small, index: 0, testID: "list_", ...props };
  return render(
    <Provider store={store}>
      <Cell {...(cell as ComponentProps<typeof BlogArticleCell>)} />
    </Provider>,
  );
}

beforeEach(() => jest.clearAllMocks());

test("only the weekend badge is hidden, and a stock chip opens the stock's page", () => {
  draw(
    {
      badges: [{ labelText: "Weekend" }, { labelText: "Breaking" }],
      embedded: { issues: [1, 2, 3, 4, 5, 6, 7].map(issue) },
    },
    { cellType: ArticleCellTypes.MarketSmall },
  );
  expect(screen.queryByText("Weekend")).toBeNull();
  expect(screen.getByText("Breaking").dataset.testid).toBe("list_article_cell_label0");
  const chips = screen.getAllByText(/^ABC \+1[,.]50%$/);
  expect(chips).toHaveLength(5);
  fireEvent.click(chips[1]);
  expect(mockNavigate.mock.calls).toEqual([["Stock", { urn: "urn:issue:2" }]]);
});

test("a press passes the URN and URLs to onPress, or opens the article by default", () => {
  const onPress = jest.fn();
  const { unmount } = draw(
    { shareUrl: "http://a/1", extraParameters: { redirectUrl: "http://a/2" } },
    { onPress },
  );
  fireEvent.click(screen.getByText("The title"));
  expect(onPress.mock.calls).toEqual([
    [urn, { redirectUrl: "http://a/2", shareUrl: "http://a/1" }],
  ]);
  unmount();
  draw({});
  fireEvent.keyDown(screen.getByRole("link"), { key: "Enter" });
  expect(mockNavigate.mock.calls).toEqual([["Article", { urn }]]);
});

test("read articles are dimmed, except for their large image", () => {
  const read = { recentlyRead: { [urn]: 1 } };
  const isPale = (id: string) => {
    for (
      let element: Element | null = screen.getByTestId(id);
      element;
      element = element.parentElement
    )
      if (getComputedStyle(element).opacity === "0.5") return true;
    return false;
  };
  const big = draw({}, { cellType: ArticleCellTypes.Big }, read);
  expect(isPale("list_article_cell_title0")).toBe(true);
  expect(isPale("list_article_cell_image0")).toBe(false);
  big.unmount();
  draw({}, {}, { ...read, showArticleReadStatus: false });
  expect(isPale("list_article_cell_title0")).toBe(false);
});

test("a live blog leads with its three newest posts", () => {
  const onPress = jest.fn();
  const blog = "urn:blog:3";
  const timelinePosts = [1, 2, 3, 4].map((id) => ({
    urn: `urn:blogpost:${id}`,
    title: `Post ${id}`,
  }));
  draw({ urn: blog, timelinePosts }, { cellType: ArticleCellTypes.Headline, onPress });
  expect(screen.getAllByText(/^Post/)).toHaveLength(3);
  expect(screen.queryByText("The intro")).toBeNull();
  fireEvent.click(screen.getByText("Post 2"));
  expect(onPress.mock.calls).toEqual([[blog, { postUrn: "urn:blogpost:2" }]]);
});

test("the weekend paper's overlay replaces the text of a large card", () => {
  draw({ articleType: ArticleType.WEEKEND }, { cellType: ArticleCellTypes.CarouselLarge });
  expect(screen.queryByText("The title")).toBeNull();
  expect(screen.getByAltText("Weekend")).toBeTruthy();
});

test("a saved article calls onClosePress and stays collapsed while it is removed", () => {
  const onClosePress = jest.fn();
  const isClosed = (closed: boolean) => {
    const props = { cellType: ArticleCellTypes.BookmarkSmall, onClosePress, isClosed: closed };
    const { unmount } = draw({ section: "Mirelo" }, props);
    const { opacity } = getComputedStyle(screen.getByTestId("list_article_cell_view0"));
    if (!closed) fireEvent.click(screen.getByRole("button"));
    unmount();
    return opacity === "0";
  };
  expect([isClosed(false), isClosed(true)]).toEqual([false, true]);
  expect(onClosePress).toHaveBeenCalledTimes(1);
});

test.each(Object.values(ArticleCellTypes))(
  "%s renders with and without an article's optional fields",
  (cellType) => {
    const bare = {
      mainImage: undefined,
      badges: undefined,
      intro: undefined,
      timestamp: undefined,
    };
    for (const section of [undefined, "Mirelo"]) {
      const full = draw(
        { section, authors: [{ key: "a", firstName: "An", lastName: "Bo" }] },
        { cellType },
      );
      expect(screen.getAllByText("The title")).toHaveLength(1);
      full.unmount();
      draw({ ...bare, section }, { cellType }).unmount();
    }
    expect(draw(undefined, { cellType }).container.innerHTML).toBe("");
    expect(draw(undefined, { cellType, fetchArticle: true }).container.innerHTML).not.toBe("");
  },
);
