import type { Brand } from "../context.ts";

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

/** The post as the network embeds it: a card that needs no script. */
export function postMarkup(brand: Brand, id: number): string {
  const [name, account, text] = posts[brand][id % posts[brand].length];
  return `<blockquote lang="${brand === "vanta" ? "nl" : "fr"}" style="margin:0;padding:16px;border:1px solid #8886;border-radius:12px;font:16px/1.45 system-ui,sans-serif"><p style="margin:0 0 12px">${text}</p><b>${name}</b> <span style="opacity:.7">@${account}</span></blockquote>`;
}
