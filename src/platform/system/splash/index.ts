/**
 * The browser's splash screen, which shows the brand's name until the first screen has rendered.
 */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById("splash")?.remove();
  },
};
