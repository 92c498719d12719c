/** All that a copy may hold: nothing that runs, loads a page or takes input. */
const ELEMENTS = /^(div|span|p|h[1-6]|b|i|em|strong|br|button|a|img|svg|g|path|rect|circle|line)$/;
const ATTRIBUTES =
  /^(class|style|dir|src|data-testid|viewBox|d|[cr]?[xy][12]?|r|width|height|transform|(fill|stroke|clip)(-\w+)*)$/;
/** What tells the reader something for a moment. */
const MESSAGES = "[role=alert], [role=status], [aria-live]";

/** What stands in the window, as markup; nothing when something in it has been scrolled. */
export function copyPage(page: Element, passing: string): string | undefined {
  const skipped = `${MESSAGES}, ${passing}`;
  // Pictures of a document without a window are not fetched.
  const target = document.implementation.createHTMLDocument();
  let isScrolled = false;

  const copy = (element: Element): Element | undefined => {
    if (!ELEMENTS.test(element.localName) || element.matches(skipped)) return undefined;
    const hasBox = getComputedStyle(element).display !== "contents";
    if (hasBox && !element.checkVisibility({ visibilityProperty: true })) return undefined;
    isScrolled ||= Boolean(element.scrollTop || element.scrollLeft);

    const result = target.importNode(element);
    for (const { name } of [...result.attributes])
      if (!ATTRIBUTES.test(name)) result.removeAttribute(name);
    // Without a text in place of a picture that is missing, its place is merely empty.
    if (element.localName === "img") result.setAttribute("alt", "");

    const { width, height } = element.getBoundingClientRect();
    if (width && height && isOutside(element)) {
      const size = `width:${width}px;height:${height}px;flex:none`;
      result.setAttribute("style", `${element.getAttribute("style") ?? ""};${size}`);
      return result;
    }
    let isLast = false;
    for (const child of element.childNodes) {
      if (child instanceof Text) result.append(child.data);
      if (!(child instanceof Element) || isLast) continue;
      const inner = copy(child);
      if (inner) result.append(inner);
      // One of those beyond the window's end keeps the parent as large as it must be.
      isLast = isBeyond(child);
    }
    return result;
  };
  const result = copy(page);
  return isScrolled ? undefined : result?.innerHTML;
}

function isBeyond(element: Element): boolean {
  const { left, top } = element.getBoundingClientRect();
  return left >= window.innerWidth || top >= window.innerHeight;
}

function isOutside(element: Element): boolean {
  const { right, bottom } = element.getBoundingClientRect();
  return right <= 0 || bottom <= 0 || isBeyond(element);
}

const rulesOf = (sheet: CSSStyleSheet) => {
  try {
    return [...sheet.cssRules];
  } catch {
    // Those of another site can't be read.
    return [];
  }
};

/** The rules for the classes in the markup. */
export function copyStyles(markup: string): string {
  const classes = new Set(
    [...markup.matchAll(/class="([^"]+)"/g)].flatMap(([, names = ""]) => names.split(" ")),
  );
  return [...document.styleSheets]
    .flatMap(rulesOf)
    .filter((rule) => rule instanceof CSSStyleRule)
    .filter(({ selectorText }) => classes.has(/^\.([\w-]+)/.exec(selectorText)?.[1] ?? ""))
    .map(({ cssText }) => cssText)
    .join("");
}
