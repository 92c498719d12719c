export const WidgetService = {
  /** Asks the home-screen widget to load its content again; a browser has none. */
  refreshWidgetContent(): void {},
};
