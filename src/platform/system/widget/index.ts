export const WidgetService = {
  /** Reloads the home-screen widget's content. Does nothing in the browser, which has no widget. */
  refreshWidgetContent(): void {},
};
