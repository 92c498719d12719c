/*
 * Builds the HTML of a few fixed social media posts, in Dutch for one brand and French for the
 * other. A numeric post id is wrapped around the brand's short list, so a large id still finds a
 * text, while the link keeps the full id.
 */
import type { Brand } from "../context.ts";

/**
 * A brand's list must not be empty, because postMarkup takes the id modulo its length. Adding or
 * removing a post changes which text existing ids show.
 */
const posts: Record<Brand, readonly (readonly [name: string, account: string, text: string])[]> = {
  vanta: [
    [
      "Vanta",
      "vanta",
      "De containers wachten, de kranen ook. Onze reporter telde 41 schepen voor anker. Wat dat met uw keukenprijs doet, leest u in dit stuk.",
    ],
    [
      "Ruben Aerts",
      "rubenaerts",
      "Aan de kassa naast me: een man die drie keer zijn eigen banaan scant en dan opgeeft. “Doe jij het maar.” Ziedaar het einde van de zelfscan.",
    ],
    [
      "Salma Benali",
      "salmabenali",
      "Vandaag tien uur in een datacenter rondgelopen. Het is er 27 graden en iedereen fluistert. Verslag volgt.",
    ],
  ],
  lumeo: [
    [
      "Lumeo",
      "lumeo",
      "Les conteneurs attendent, les grues aussi. Notre reporter a compté 41 navires au mouillage. Ce que cela change pour le prix de votre cuisine est dans cet article.",
    ],
    [
      "Basile Renquin",
      "basilerenquin",
      "À la caisse voisine, un homme scanne trois fois sa banane puis renonce: «Faites-le, vous.» Voilà, la caisse automatique a vécu.",
    ],
    [
      "Yasmine Oualid",
      "yasmineoualid",
      "Dix heures dans un centre de données aujourd’hui. Il y fait 27 degrés et tout le monde chuchote. Reportage à suivre.",
    ],
  ],
};

/**
 * Appended to each post, so an embed brings its own styling along. The dark colors apply only when
 * the blockquote has a data-theme attribute of "dark", which postMarkup does not set itself.
 */
const LOOK = `<style>
.twitter-tweet { box-sizing: border-box; width: 100%; max-width: 550px; margin: 0; padding: 16px; border: 1px solid #cfd9de;
  border-radius: 12px; background: #fff; color: #0f1419; font: 16px/1.45 system-ui, sans-serif }
.twitter-tweet[data-theme=dark] { border-color: #3d4a57; background: #15202b; color: #f7f9f9 }
.twitter-tweet p { margin: 0 0 12px } .twitter-tweet a { color: inherit }
</style>`;

/** Returns the embed HTML of a social media post: a blockquote and the markup that styles it. */
export function postMarkup(brand: Brand, id: number): string {
  // With three posts, id 7 gives 7 % 3 = 1 and so the second post. Ids must be whole numbers of
  // zero or more, as another index would find no tuple to unpack.
  const [name, account, text] = posts[brand][id % posts[brand].length];
  const language = brand === "vanta" ? "nl" : "fr";
  // Uses the id as given rather than the wrapped index, so ids 1 and 4 show the same text but link
  // to different addresses.
  const address = `https://social.example/${account}/status/${id}`;
  return `<blockquote class="twitter-tweet"><p lang="${language}">${text}</p><b>${name}</b> <a href="${address}">@${account}</a></blockquote>${LOOK}`;
}
