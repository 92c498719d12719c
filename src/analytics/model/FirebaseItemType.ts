/** What a view-item event says was looked at. */
export const FirebaseItemType = {
  ARTICLE: "Article",
  BLOG: "Blog",
  ISSUE: "Issue",
  PORTFOLIO: "Portfolio",
  PDF: "Pdf",
} as const;
