/*
 * Holds the push notification topics in Dutch and French and reshapes them into the nested form
 * that preferenceCenters returns. Each brand has two groups, and each group is a list of sections
 * that hold short tuples. The function picks the brand's groups and turns each tuple into an item
 * with a list id, a brand-specific subscription id and display texts. Both groups are returned
 * together, so choosing between them is left to the caller.
 */
import type { Brand } from "../context.ts";

/**
 * The first element is an identifier that ends up in both ids of an item, while the other two are
 * display text and can be reworded freely.
 */
type Topic = readonly [list: string, name: string, description: string];

/**
 * The outer array of a group holds its sections and the inner arrays hold their items, and both
 * orders carry through to the result. The list ids are the same for both brands, with only the
 * texts translated. Within a brand a list id must occur once across both groups, since a duplicate
 * would yield the same subscription_id twice.
 */
const topics: Record<Brand, { everyone: Topic[][]; readers: Topic[][] }> = {
  vanta: {
    everyone: [
      [
        ["news", "Belangrijk nieuws", "Meteen een melding als er iets groots gebeurt"],
        ["morning", "De ochtend", "Om 7 uur wat u vandaag moet weten"],
        ["newspaper", "De krant van morgen", "Zodra de digitale krant klaarstaat"],
      ],
      [
        ["markets-open", "Voor de bel", "De stemming op de beurzen, vlak voor de opening"],
        ["markets-close", "Na de bel", "Wie won, wie verloor en waarom"],
        ["weekend", "Mirelo", "Elke vrijdag de beste verhalen voor het weekend"],
      ],
    ],
    readers: [
      [
        ["wallet", "Mijn portefeuille", "Nieuws over de aandelen die u bezit"],
        ["stocks", "Mijn volglijst", "Als een aandeel op uw lijst fors beweegt"],
        ["keywords", "Mijn trefwoorden", "Nieuwe artikels over uw onderwerpen"],
      ],
      [
        ["investor", "Beleggerstips", "De keuzes van onze beleggingsredactie"],
        ["results", "Jaarresultaten", "De cijfers van de bedrijven die u volgt"],
        ["offers", "Voor abonnees", "Evenementen en voordelen"],
      ],
    ],
  },
  lumeo: {
    everyone: [
      [
        ["news", "Les grandes infos", "Une alerte dès qu’un événement majeur se produit"],
        ["morning", "Le matin", "À 7 heures, l’essentiel de la journée"],
        ["newspaper", "Le journal de demain", "Dès que l’édition numérique est prête"],
      ],
      [
        ["markets-open", "Avant la cloche", "L’humeur des Bourses, juste avant l’ouverture"],
        ["markets-close", "Après la cloche", "Qui a gagné, qui a perdu, et pourquoi"],
        ["weekend", "Mirelo", "Chaque vendredi, les meilleures lectures du week-end"],
      ],
    ],
    readers: [
      [
        ["wallet", "Mon portefeuille", "L’actualité des actions que vous détenez"],
        ["stocks", "Ma liste", "Quand une action de votre liste bouge fortement"],
        ["keywords", "Mes mots-clés", "Les nouveaux articles sur vos sujets"],
      ],
      [
        ["investor", "Conseils d’investisseur", "Les choix de notre rédaction boursière"],
        ["results", "Résultats annuels", "Les chiffres des entreprises que vous suivez"],
        ["offers", "Pour les abonnés", "Événements et avantages"],
      ],
    ],
  },
};

/** Returns the push notification topics: those for everyone and those for logged-in readers. */
export function preferenceCenters(brand: Brand) {
  // Keeps the nesting and order of the table. For brand "vanta", the tuple that starts with
  // "markets-open" gets id "markets-open" and subscription_id "vanta-markets-open", so the same
  // list has a different subscription for each brand.
  const center = (sections: Topic[][]) => ({
    sections: sections.map((items) => ({
      items: items.map(([list, name, description]) => ({
        id: list,
        subscription_id: `${brand}-${list}`,
        display: { name, description },
      })),
    })),
  });
  // The wide key type lets a caller look up a center by an arbitrary string, and the undefined in
  // the value type makes it handle a name other than "everyone" or "readers".
  const centers: Record<string, ReturnType<typeof center> | undefined> = {
    everyone: center(topics[brand].everyone),
    readers: center(topics[brand].readers),
  };
  return centers;
}
