/** The page shows the brand's name until the app has rendered its first screen. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById("splash")?.remove();
    // Start-up measurements read this performance mark.
    performance.mark("app shown");
  },
};
