/** The page shows the brand's name until the app has rendered its first screen. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById("splash")?.remove();
    // For whoever measures the start.
    performance.mark("app shown");
  },
};
