export const ToolbarTestIds = {
  leftButton: "toolbar_left_button",
  articleToolbar: "article_",
  title: "toolbar_title",
  rightButton: "toolbar_right_button",
} as const;
