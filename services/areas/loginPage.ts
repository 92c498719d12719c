/*
 * Builds the whole login page as one HTML string, in the language and colors of the given brand.
 * The brand picks the texts and the settings, the readers become sample account buttons, and the
 * template at the end joins them. Nothing is stored or sent here: the form posts "email" and
 * "password" with an "action" of "login" or "cancel", and whoever calls loginPage handles that.
 * After a failed attempt the page can be built again with the typed address and the refusal
 * message.
 */
import { brands } from "../brands.ts";
import type { Brand } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";
import type { Reader } from "../readers.ts";

interface LoginPage {
  brand: Brand;
  readers: readonly Reader[];
  /**
   * Of the query, only screen_hint is read. Its value is compared with "signup" and is not printed
   * on the page.
   */
  query: Record<string, string | undefined>;
  /**
   * Fills the e-mail field, so a reader whose login was refused need not type the address again.
   * Without it the field starts empty.
   */
  email?: string;
  refused?: boolean;
}

/**
 * Both brands need the same keys, because loginPage reads either set through the same property
 * names. The texts go into the HTML as they are, so a character with a meaning in HTML has to be
 * written here as an entity.
 */
const TEXTS = {
  vanta: {
    title: "Welkom terug",
    intro: "Log in om verder te lezen waar u gebleven was.",
    signUpTitle: "Maak kennis met Vanta",
    email: "E-mailadres",
    password: "Wachtwoord",
    logIn: "Inloggen",
    cancel: "Annuleren",
    refused: "Dit e-mailadres en wachtwoord horen niet bij elkaar.",
    samples: "Proefaccounts",
    subscribed: "met abonnement",
    unsubscribed: "zonder abonnement",
  },
  lumeo: {
    title: "Heureux de vous revoir",
    intro: "Connectez-vous pour reprendre votre lecture.",
    signUpTitle: "Découvrez Lumeo",
    email: "Adresse e-mail",
    password: "Mot de passe",
    logIn: "Se connecter",
    cancel: "Annuler",
    refused: "Cette adresse e-mail et ce mot de passe ne correspondent pas.",
    samples: "Comptes d’essai",
    subscribed: "avec abonnement",
    unsubscribed: "sans abonnement",
  },
};

/**
 * Returns the login page's HTML. Only the buttons that fill in a sample account need JavaScript.
 */
export function loginPage({ brand, readers, query, email = "", refused }: LoginPage): string {
  const texts = TEXTS[brand];
  const { color, colorInDark, language, name } = brands[brand];
  // Signing up changes the heading and the page title, while the form and its buttons stay the
  // same.
  const title = query.screen_hint === "signup" ? texts.signUpTitle : texts.title;
  // Each button carries its account in data attributes, which the script at the end of the page
  // copies into the fields. The type "button" keeps a click from submitting the form, so the
  // reader still confirms with the login button.
  const samples = readers
    .map(
      (reader) => `<button type="button" class="sample" data-email="${escapeHtml(reader.email)}"
        data-password="${escapeHtml(reader.password)}"><b>${escapeHtml(reader.firstName)}</b>
        <span>${reader.subscribed ? texts.subscribed : texts.unsubscribed}</span>
        <small>${escapeHtml(reader.email)} · ${escapeHtml(reader.password)}</small></button>`,
    )
    .join("");
  // The form has no action attribute, so the browser posts to the page's own address, including
  // its query. The login button has to stay the first submit button, because browsers use that one
  // when the reader presses Enter. The cancel button has formnovalidate, since the required fields
  // would otherwise block it while they are empty.
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  :root { color-scheme: light dark; --accent: ${color}; --page: #f4f1ea; --card: #fff;
    --text: #1c2026; --quiet: #5c636e; --line: #c9c8c3; --alert: #a8201a }
  @media (prefers-color-scheme: dark) { :root { --accent: ${colorInDark};
    --page: #121418; --card: #1c1f25; --text: #f1f1ee; --quiet: #a9afb9; --line: #454b56; --alert: #ff9d94 } }
  * { box-sizing: border-box }
  body { margin: 0; min-height: 100dvh; display: grid; place-items: center; padding: 24px 16px;
    background: var(--page); color: var(--text); font: 16px/1.5 system-ui, sans-serif }
  main { width: 100%; max-width: 400px; padding: 32px 28px; background: var(--card);
    border-top: 4px solid var(--accent); border-radius: 4px; box-shadow: 0 12px 40px #0000001a }
  .brand { margin: 0 0 28px; font: 700 26px/1 Georgia, serif; letter-spacing: -.01em; color: var(--accent) }
  h1 { margin: 0 0 4px; font: 700 28px/1.2 Georgia, serif }
  p { margin: 0 0 24px; color: var(--quiet) }
  label { display: block; margin: 0 0 16px; font-size: 14px; font-weight: 600 }
  /* An iPhone zooms in on a field whose text is smaller than 16 pixels. */
  input { display: block; width: 100%; margin-top: 6px; padding: 12px; font: inherit; font-size: 16px; font-weight: 400;
    color: inherit; background: transparent; border: 1px solid var(--line); border-radius: 4px }
  button { width: 100%; min-height: 48px; font: inherit; font-weight: 600; color: inherit; cursor: pointer;
    background: none; border: 0; border-radius: 4px }
  button[value=login] { background: var(--accent); color: var(--card) }
  :focus-visible { outline: 2px solid var(--accent); outline-offset: 2px }
  .refused { color: var(--alert); font-weight: 600; margin-bottom: 16px }
  h2 { margin: 20px 0 8px; padding-top: 20px; border-top: 1px solid var(--line); font-size: 14px }
  .sample { display: grid; grid-template-columns: auto 1fr; gap: 0 8px; padding: 10px 12px; margin-top: 8px;
    text-align: left; font-weight: 400; border: 1px solid var(--line) }
  .sample span, .sample small { color: var(--quiet) }
  .sample small { grid-column: 1 / -1 }
</style>
</head>
<body>
<main>
  <div class="brand">${name}</div>
  <h1>${title}</h1>
  <p>${texts.intro}</p>
  <form method="post">
    ${refused ? `<p class="refused" role="alert">${texts.refused}</p>` : ""}
    <label>${texts.email}<input name="email" type="email" autocomplete="username" required autofocus
      value="${escapeHtml(email)}"></label>
    <label>${texts.password}<input name="password" type="password" autocomplete="current-password"
      required></label>
    <button name="action" value="login">${texts.logIn}</button>
    <button name="action" value="cancel" formnovalidate>${texts.cancel}</button>
    <h2>${texts.samples}</h2>
    ${samples}
  </form>
</main>
<script>
  for (const sample of document.querySelectorAll(".sample"))
    sample.onclick = () => {
      document.querySelector("[name=email]").value = sample.dataset.email;
      document.querySelector("[name=password]").value = sample.dataset.password;
      document.querySelector("[value=login]").focus();
    };
</script>
</body>
</html>`;
}
