/** What the page itself shows until the app has something to see: the last page or the brand's name. */
export const splash = {
  keep(): void {},
  hide(): void {
    for (const id of ["splash", "last-page"]) document.getElementById(id)?.remove();
    // For whoever measures the start.
    performance.mark("app shown");
  },
};
