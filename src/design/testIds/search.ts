export const SearchTestIds = {
  view: "search_view",
  input: "search_text_input",
  backButton: "search_back_button",
  articleCell: "search_",
  list: "search_flatlist",
  issueList: "search_issue_list",
  issueCard: {
    button: "issue_card_button",
    view: "issue_card_view",
    title: "issue_card_title",
    price: "issue_card_price",
    percentage: "issue_card_percentage",
    chart: "issue_card_chart",
  },
  article: {
    scrollview: "search_article_scrollview",
    noResultsView: "search_article_no_results_view",
    noSearchedWordsText: "search_article_no_searched_words_text",
    resultView: "search_article_results_view",
    mostSearched: {
      view: "search_article_most_searched_view",
      button: "search_article_most_searched_button",
    },
  },
} as const;
