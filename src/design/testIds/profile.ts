export const ProfileTestIds = {
  personalizedNews: {
    view: "personalized_news_views",
    emptyState: "personalized_news_",
    keywords: "personalized_news_filter_keywords_",
    wallet: "personalized_news_filter_wallet_",
    watchlist: "personalized_news_filter_watchlist_",
    articleCell: "personalized_news_article_cell_",
    modalButton: "personalized_news",
    mobile: {
      filter: {
        button: "personalized_news_mobile_filter_button",
        text: "personalized_news_mobile_filter_text",
        icon: "personalized_news_mobile_filter_icon",
        saveButton: "personalized_news_mobile_filter_save_button",
        inputModel: "personalized_news_mobile_filter_input_model",
      },
    },
    tablet: {
      sidebar: {
        title: "personalized_news_tablet_sidebar_title",
        intro: "personalized_news_tablet_sidebar_intro",
        intro2: "personalized_news_tablet_sidebar_intro2",
      },
    },
  },
  watchlist: {
    view: "watchlist_view",
    emptyState: "watchlist_",
    listButton: "watchlist_list_button",
    gridButton: "watchlist_grid_button",
    issueList: "watchlist_issue_list",
    issueBox: "watchlist_issue_box",
    gridList: "watchlst_grid_list",
    addStock: {
      button: "watchlist_add_stock_button",
      icon: "watchlist_add_stock_icon",
      text: "watchlist_add_stock_text",
    },
  },
  bookmark: {
    view: "bookmark_view",
    emptyState: "bookmark_",
    articleCell: "bookmark_",
    articleCellList: "bookmark_article_cell_list",
    sidebar: {
      header: "bookmark_sidebar_header",
      intro: "bookmark_sidebar_intro",
    },
  },
  drawer: {
    personalizedNews: "profile_drawer_personalizedNews",
    wallet: "profile_drawer_wallet",
    watchlist: "profile_drawer_watchlist",
    bookmark: "profile_drawer_bookmark",
  },
  loggedOut: {
    view: "profile_logged_out_view",
    image: "profile_logged_out_image",
    title: "profile_logged_out_title",
    description: "profile_logged_out_description",
    description2: "profile_logged_out_description2",
    button: "profile_logged_out_button",
  },
  error: {
    icon: "profile_error_icon",
    title: "profile_error_title",
    description: "profile_error_description",
    button: "profile_error_button",
  },
} as const;
