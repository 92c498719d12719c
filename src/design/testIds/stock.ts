export const StockTestIds = {
  view: "stock_view",
  recentArticleCell: "recent_article_cell",
  headerView: "stock_header_view",
  valueDetailView: "stock_value_details_view",
  valueDetailRow: "stock_value_detail_row",
  keyFiguresView: "stock_key_figures_view",
  keyFiguresTitle: "stock_key_figures_title",
  keyFiguresYear: "stock_key_figures_year",
  keyFiguresRow: "stock_key_figures_row",
  newsView: "stock_news_view",
  newsTitle: "stock_news_title",
  evolution: {
    view: "stock_evolution_view",
    text: "stock_evolution_text",
    lowText: "stock_evolution_low_text",
    lowDate: "stock_evolution_low_date",
    highText: "stock_evolution_high_text",
    hightDate: "stock_evolution_high_date",
  },
  header: {
    lastprice: "stock_header_lastprice",
    daychangePercentage: "stock_header_daychange_percentage",
    toolbar: "stock_header_toolbar",
  },
  stockDetail: {
    scrollview: "stock_scrollview",
    marketDataText: "stock_market_data_text",
    showMoreButton: "stock_detail_show_more_button",
    valueTitle: "stock_detail_value_title",
    valueItem: "stock_detail_value_item",
    chart: {
      view: "stock_detail_chart_view",
      button: "stock_detail_chart_button",
    },
  },
  index: {
    tabbar: {
      issues: "index_tabbar_issues",
      news: "index_tabbar_news",
      data: "index_tabbar_data",
    },
    issues: {
      list: "index_issues_list",
    },
    news: {
      view: "index_news_view",
      emptyState: "index_news_",
      scrollview: "index_news_scrollview",
    },
    data: {
      view: "index_data_view",
    },
  },
} as const;
