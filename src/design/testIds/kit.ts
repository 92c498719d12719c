import { MenuTestIds } from "./menu";
import { ArticleCellTestIds, NewsTestIds } from "./news";
import { NewspaperTestIds } from "./newspaper";
import { ProfileTestIds } from "./profile";

/** The test ids of the shared components. An id that ends in "_" is completed with a suffix. */
export const TestIds = {
  menu: {
    menuOverview: "menu_overview",
    menuButton: "menu_button",
    menuIcon: "menu_icon",
    menuText: "menu_text",
    menuToolbarOverview: "menu_overview_",
    notifications: {
      toolbar: "notification_",
      newsTopic: "1",
      newspaperTopic: "2",
      walletTopic: "3",
      stockTopic: "4",
    },
    notificationTopic: {
      switch: "switch",
      title: "title",
      description: "description",
    },
    menuButtonComponent: MenuTestIds.menuButtonComponent,
    help: MenuTestIds.help,
    about: {
      ...MenuTestIds.about,
      refreshToken: "menu_about_refresh_token",
      licenses: "licenses_",
      developerInfo: "developerInfo_",
    },
    menuItem: MenuTestIds.menuItem,
    menuToolbar: MenuTestIds.menuToolbar,
    settings: MenuTestIds.settings,
    tablet: MenuTestIds.tablet,
    menuDrawer: {
      button: "menu_drawer_button",
    },
  },
  menuItem: {
    icon: "menu_item_icon",
    text: "menu_item_text",
  },
  toolbar: {
    toolbarButton: "menu_about_toolbar_button",
    toolbarText: "menu_about_toolbar_text",
  },
  webview: {
    webview: "webview",
    loginWebview: "login_webview",
  },
  newspaper: {
    header: NewspaperTestIds.header,
    downloadMessageBox: NewspaperTestIds.downloadMessageBox,
    accessDenied: "access_denied_",
  },
  profile: {
    personalizedNews: {
      view: "personalized_news_views",
      emptyState: "personalized_news_",
      keywords: "personalized_news_filter_keywords_",
      wallet: "personalized_news_filter_wallet_",
      watchlist: "personalized_news_filter_watchlist_",
      recommended: "personalized_news_filter_recommended_",
      articleCell: "personalized_news_article_cell_",
      mobile: {
        filter: {
          button: "personalized_news_mobile_filter_button",
          text: "personalized_news_mobile_filter_text",
          icon: "personalized_news_mobile_filter_icon",
          saveButton: "personalized_news_mobile_filter_save_button",
        },
      },
      tablet: ProfileTestIds.personalizedNews.tablet,
    },
    watchlist: ProfileTestIds.watchlist,
    bookmark: ProfileTestIds.bookmark,
  },
  tabbar: {
    newspaperTablet: "tabbar_newspaper_tablet",
    newspaperMobile: "tabbar_newspaper_mobile",
    news: "tabbar_news",
    market: "tabbar_market",
    profile: "tabbar_profile",
    menu: "tabbar_menu",
    personalizedNews: "tabbar_personalized_news",
    wallet: "tabbar_wallet",
    watchlist: "tabbar_watchlist",
    bookmark: "tabbar_bookmark",
    drawerIconButton: "tabbar_menu_icon_button",
  },
  checkbox: {
    button: "checkbox_button",
    icon: "checkbox_icon",
    label: "checkbox_label",
    subLabel: "checkbox_sublabel",
    keywordsButton: "checkbox_keyword_button",
  },
  articleCell: {
    view: "article_cell_view",
    button: "article_cell_button",
    title: "article_cell_title",
    intro: "article_cell_intro",
    timestamp: "article_cell_timestamp",
    icon: "article_cell_icon",
    iconButton: "article_cell_icon_button",
  },
  keywords: {
    view: "keywords_view",
    toolbar: "keywords_",
    emptyState: "keywords_",
    word: "keywords_word",
    removeButton: "keywords_remove_button",
    addButton: "keywords_add_button",
    textInput: "keywords_text_input",
  },
  portfolioCard: {
    blockSize: {
      title: "portfolio_card_block_title",
      value: "portfolio_card_block_value",
    },
    rowSize: {
      title: "portfolio_row_size_title",
      icon: "portfolio_row_size_icon",
      yieldPercentageTitle: "portfolio_row_size_yield_percetage_title",
      yieldPercentage: "portfolio_row_size_yield_percetage",
      yieldValueTite: "portfolio_row_size_yield_value_title",
      yieldValue: "portfolio_row_size_yield_value",
    },
    value: {
      icon: "portfolio_card_icon",
      text: "portfolio_card_value",
    },
  },
  issueListItem: {
    button: "issue_item_button",
    name: "issue_item_name",
    lastPrice: "issue_item_lastPrice",
    icon: "issue_item_icon",
    dayChangePercentage: "issue_item_day_change_percentage",
    addButton: "issue_list_add_button",
    addIcon: "issue_list_add_icon",
  },
  issueBox: {
    button: "issue_box_button",
    name: "issue_box_name",
    dayChangePercentage: "issue_box_day_change_percentage",
  },
  shortTutorial: {
    view: "short_tutorial_view",
    title: "short_tutorial_title",
    description: "short_tutorial_description",
    image: "short_tutorial_image",
    button: "short_tutorial_button",
  },
  search: {
    issues: {
      mostSearched: {
        title: "search_most_searched_title",
        list: "search_issues_most_searched_list",
        issues: "search_issues_most_searched_",
      },
      noResultsText: "search_issue_no_results_text",
    },
    article: "search_",
  },
  podcastCell: NewsTestIds.newsOverview.podcastCell,
  newsOverview: {
    view: "news_overview_view",
    flatList: "news_flat_list",
    headlineCell: "headline_",
    article: "article_",
    sectionList: "news_section_list",
    carouselSectionListArticleCell: "carousel_section_list_",
    headlineLogo: "newsoverview_headline_logo",
    keyAccountLogo: "newsoverview_keyAccount_logo",
    carousel: {
      buttonSwipe: "carousel_button_swipe",
      iconSwipe: "carousel_icon_swipe",
      nextSwipe: "next_swipe",
      prevSwipe: "prev_swipe",
      recommendedNewsTitle: "carousel_recommended_news_title",
      editorsChoiceNewsTitle: "carousel_editors_choice_news_title",
      articleTile: {
        image: "article_tile_image",
        title: "article_tile_title",
        timestamp: "article_tile_timestamp",
        label: "article_tile_label",
      },
    },
    podcastCell: {
      ...NewsTestIds.newsOverview.podcastCell,
      date: "podcast_cell_date",
      duration: "podcast_cell_duration",
    },
    articleCell: ArticleCellTestIds,
  },
  newsTimeline: NewsTestIds.newsTimeline,
  drawer: {
    view: "drawer_view",
    title: "drawer_title",
    overviewTitle: "drawer_overview_title",
    searchButton: "drawer_search_button",
    menuButton: "drawer_menu_button",
    news: "news_",
    market: "market_",
    keyAccount: "keyAccount_",
    profile: "profile_",
    backButton: "drawer_back_button",
    menuItem: {
      ...NewsTestIds.drawer.menuItem,
      puzzles: "puzzles",
      printEditionNewspaper: "print_edition_newspaper",
    },
    newsItem: {
      ...NewsTestIds.drawer.newsItem,
      mostRead: "news_most_read",
    },
  },
  drawerItem: {
    solvo: "solvo_",
    mirelo: "mirelo_",
    button: "drawer_item_button",
    text: "drawer_item_text",
  },
  article: {
    paragraph: {
      image: {
        button: "article_image_button",
        image: "article_image",
        caption: "article_image_caption",
      },
    },
  },
  carousel: {
    view: "carousel_view",
  },
  market: {
    searchIssue: {
      button: "market_search_issue_button",
      icon: "market_search_issue_icon",
      text: "market_search_issue_text",
    },
  },
  imageModal: {
    view: "image_modal_view",
  },
} as const;
