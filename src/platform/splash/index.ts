/** The brand's name, which the page itself shows until the app has something to see. */
export const splash = {
  keep(): void {},
  hide(): void {
    document.getElementById("splash")?.remove();
    // For whoever measures the start.
    performance.mark("app shown");
  },
};
