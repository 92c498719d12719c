import { brands } from "../brands.ts";
import type { Brand } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";

interface Layout {
  brand: Brand;
  title: string;
  /** The HTML content of a page of the sample website. */
  body: string;
  name?: string;
}

/** Wraps a page's content in the HTML layout of the brand's website. */
export function websiteLayout({ brand, title, body, name }: Layout): string {
  const { color, colorInDark, language, name: paper } = brands[brand];
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  :root { color-scheme: light dark; --accent: ${color}; --page: #fff; --text: #1c2026; --quiet: #5c636e; --line: #dddcd7 }
  @media (prefers-color-scheme: dark) {
    :root { --accent: ${colorInDark}; --page: #121418; --text: #f1f1ee; --quiet: #a9afb9; --line: #343a44 } }
  body { margin: 0; background: var(--page); color: var(--text); font: 18px/1.6 Georgia, serif }
  header { display: flex; justify-content: space-between; align-items: baseline; padding: 14px 20px;
    border-bottom: 1px solid var(--line); font: 14px system-ui, sans-serif }
  header b { font: 700 24px Georgia, serif; color: var(--accent) }
  main { max-width: 660px; margin: 0 auto; padding: 28px 20px 64px; overflow-wrap: break-word }
  h1 { margin: 0 0 14px; font-size: clamp(28px, 6vw, 40px); line-height: 1.15 }
  h2 { margin: 36px 0 8px; font-size: 23px; line-height: 1.25 }
  a { color: var(--accent) }
  .intro { font-size: 21px; line-height: 1.45 }
  .quiet, figcaption { color: var(--quiet); font: 14px/1.5 system-ui, sans-serif }
  figure { margin: 28px 0 } img { display: block; width: 100%; border-radius: 3px }
  figcaption { margin-top: 8px }
  blockquote { margin: 32px 0; padding-left: 20px; border-left: 4px solid var(--accent); font-size: 23px; line-height: 1.4 }
  .list { padding: 0; list-style: none }
  .list li { display: grid; grid-template-columns: 1fr 120px; gap: 16px; padding: 16px 0; border-top: 1px solid var(--line) }
  .list a { color: inherit; font-weight: 700; text-decoration: none }
  .action { display: inline-block; margin-top: 12px; padding: 12px 22px; color: var(--page);
    background: var(--accent); border-radius: 4px; font: 600 16px system-ui, sans-serif; text-decoration: none }
</style>
</head>
<body>
<header><b>${paper}</b><span id="reader">${escapeHtml(name ?? "")}</span></header>
<main>${body}</main>
</body>
</html>`;
}
