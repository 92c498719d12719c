import { type Action, createReducer, type PlainAction } from "@/core/action";
import { ACTION_CHANGE_UNANSWERED, EMPTY_LIST, type SavedList, savedList } from "@/core/savedList";

export const KEYWORDS_FETCH = "KEYWORDS_FETCH";
export const KEYWORD_CREATE = "KEYWORD_CREATE";
export const KEYWORD_DELETE = "KEYWORD_DELETE";
export const KEYWORDS_SET = "KEYWORDS_SET";
export const KEYWORDS_ADD = "KEYWORDS_ADD";
export const KEYWORD_REMOVE = "KEYWORD_REMOVE";
export const KEYWORDS_CLEAR = "KEYWORDS_CLEAR";

/** A keyword that the reader follows to get articles about it in the personalized news. */
export type Keyword = { word: string };

export const keywordsFetch = (): PlainAction => ({ type: KEYWORDS_FETCH });

/** Asks the server to add a word to the keywords that the reader follows. */
export const keywordCreate = (word: string): Action<Keyword> => ({
  type: KEYWORD_CREATE,
  payload: { word },
});

/** Asks the server to remove a word from the keywords that the reader follows. */
export const keywordDelete = (word: string): Action<Keyword> => ({
  type: KEYWORD_DELETE,
  payload: { word },
});

export const keywordsSet = (keywords: Keyword[]): Action<{ keywords: Keyword[] }> => ({
  type: KEYWORDS_SET,
  payload: { keywords },
});

export const keywordsAdd = (keywords: Keyword[]): Action<{ keywords: Keyword[] }> => ({
  type: KEYWORDS_ADD,
  payload: { keywords },
});

export const keywordRemove = (word: string): Action<Keyword> => ({
  type: KEYWORD_REMOVE,
  payload: { word },
});

export const keywordsClear = (): PlainAction => ({ type: KEYWORDS_CLEAR });

type KeywordsState = SavedList<Keyword>;

/** Returns the form in which two spellings of the same keyword are equal. */
export const plainWord = (word = ""): string => word.toLowerCase().trim();

const { accept, receive, release } = savedList<Keyword>(({ word }) => word, plainWord);

export const keywordReducer = createReducer<KeywordsState>(EMPTY_LIST, {
  [KEYWORDS_SET]: (state, { keywords }: { keywords: Keyword[] }) => receive(state, keywords),
  [KEYWORDS_ADD]: (state, { keywords }: { keywords: Keyword[] }) =>
    keywords.reduce((list, keyword) => accept(list, keyword, true), state),
  [KEYWORD_REMOVE]: (state, keyword: Keyword) => accept(state, keyword, false),
  [ACTION_CHANGE_UNANSWERED]: (state, { id }: { id: string }) => release(state, id),
  [KEYWORDS_CLEAR]: () => EMPTY_LIST,
});

export const selectKeywords = (state: { keywords: KeywordsState }): readonly Keyword[] =>
  state.keywords.items;
