export const DrawerTestIds = {
  scrollview: "drawer_scrollview",
  title: "drawer_title",
  menuButton: "drawer_menu_button",
  loginButton: "drawer_login_button",
  printEdition: "drawer_print_edition",
  digitalEdition: "drawer_digital_edition",
  puzzles: "drawer_puzzles",
  drawerItem: {
    button: "drawer_item_button",
    text: "drawer_item_text",
    icon: "drawer_item_icon",
  },
  menuItem: {
    button: "drawer_menu_item_button",
    title: "drawer_menu_item_title",
    subtitle: "drawer_menu_item_subtitle",
    icon: "drawer_menu_item_icon",
  },
  section: {
    news: {
      title: "drawer_news_section_title",
      headline: "drawer_news_headline",
      mostRecent: "drawer_news_most_recent",
      opinion: "drawer_news_opinion",
      mostRead: "drawer_news_most_read",
      zunda: "drawer_news_zunda",
      kez: "drawer_news_kez",
    },
    solvo: {
      title: "drawer_solvo_section_title",
    },
    mirelo: {
      title: "drawer_mirelo_section_title",
    },
    market: {
      title: "drawer_market_section_title",
      overview: "drawer_market_overview",
      news: "drawer_market_news",
      board: "drawer_market_board",
      tools: "drawer_market_tools",
    },
    profile: {
      title: "drawer_profile_section_title",
      personalisedNews: "drawer_profile_personalised_news",
      wallet: "drawer_profile_wallet",
      watchlist: "drawer_profile_watchlist",
      bookmark: "drawer_profile_bookmark",
    },
    podcast: {
      title: "drawer_podcast_section_title",
    },
    puzzles: {
      title: "drawer_puzzles_section_title",
    },
    settings: {
      title: "drawer_settings_section_title",
    },
  },
} as const;
