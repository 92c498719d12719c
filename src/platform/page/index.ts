/** Whether the address asks for the gallery of the design system: `/?gallery`. */
export const wantsGallery = new URLSearchParams(window.location.search).has("gallery");

/** One build serves both brands: the page learns its name and language when it starts. */
export function describePage(title: string, language: string): void {
  document.title = title;
  document.documentElement.lang = language;
}
