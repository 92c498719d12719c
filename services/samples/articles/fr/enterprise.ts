/*
 * Gathers the French articles on running a business and on growing companies into one array,
 * although they belong to two sections. The section field on each entry, not the array's name,
 * tells them apart, so code that wants one section has to filter on that field. Both groups share
 * a single run of ids, which keeps numbering simple but means an id alone does not reveal the
 * section. Bodies use the same line markup as the other article arrays: "##" for headings, ">" for
 * quotations and "@" lines for embedded items or references.
 */
import type { Story } from "../../story.ts";

export const enterprise: Story[] = [
  {
    id: 20501,
    section: "enterprise",
    hours: 5,
    by: ["basile"],
    picture: "shop | La boulangerie d'Odile Watrin, sauvée par une machine.",
    title: "Onze jours de trésorerie, et une machine à pâte",
    intro:
      "Odile Watrin avait 9.400 euros sur son compte et un four en panne. Elle n'a pas emprunté pour un four. Elle a emprunté pour du temps.",
    tags: ["starters: Jeunes entreprises"],
    readMore: true,
    text: `
«Onze jours», dit Odile Watrin. «C'est le temps pendant lequel nous pouvions encore payer la farine.» Le four de sa boulangerie namuroise a lâché un vendredi. La banque a téléphoné le lundi.

Tout le monde lui conseillait un four neuf: 85.000 euros, quatre mois d'attente. Elle a loué celui d'un confrère, inutilisé la nuit, et racheté d'occasion une armoire qui garde la pâte au frais pendant 48 heures.

> Je ne vendais plus le pain de la nuit. Je vendais celui d'avant-hier, et il était meilleur. | Odile Watrin | boulangère

Une pâte qui prend son temps se digère mieux et reste fraîche deux jours de plus. Trente et un magasins et trois hôpitaux en commandent désormais. Le chiffre d'affaires a triplé en dix-huit mois.

@audio 575 | Écoutez l'entretien complet dans Changer de cap

Le vieux four est toujours là. Elle y range ses livres de recettes.

@related 20502 20505
`,
  },
  {
    id: 20502,
    section: "enterprise",
    hours: 31,
    by: ["maud"],
    picture: "office | Une reprise commence rarement par un chiffre.",
    title: "Les questions qu'un repreneur n'ose pas poser",
    intro:
      "Les comptes sont bons, les machines tournent, l'acte est signé. C'est alors qu'on découvre que le meilleur client était le beau-frère.",
    locked: true,
    text: `
Trois entreprises sur dix perdent leur plus gros client dans les deux ans qui suivent une reprise. Aucun bilan ne l'annonce. Ces questions, si.

## Qui le client appelle-t-il en cas de pépin?

Si c'est le vendeur, sur son propre téléphone, vous n'achetez pas une clientèle. Vous achetez un numéro.

## Que se passe-t-il quand Josiane est malade?

Toute société a sa Josiane. Elle sait où sont les clés et pourquoi la facture 2019-44 n'est jamais partie. Parlez-lui avant de signer.

## Quelle machine n'éteint-on jamais?

Et pourquoi? Le plus souvent, parce qu'elle ne redémarrerait pas.

Reste la question au vendeur lui-même: que ferez-vous lundi? S'il n'a pas de réponse, il sera de retour à l'atelier mardi.
`,
  },
  {
    id: 20503,
    section: "growth",
    hours: 17,
    by: ["yasmine"],
    picture: "field | Le robot désherbe entre les rangs de chicorées.",
    title: "Un robot désherbeur de Gembloux lève 12 millions",
    intro:
      "Sarclette ne vend pas de machines, mais des hectares propres. L'agriculteur ne paie que si le champ est net.",
    tags: ["starters: Jeunes entreprises", "agriculture: Agriculture"],
    text: `
Il pèse 90 kilos, roule au soleil et déteste le chénopode. Trente exemplaires ont arpenté cet été les champs de Hesbaye. Ils seront 200 l'an prochain, grâce à trois fonds et 12 millions d'euros.

La vraie trouvaille est la facture. On n'achète pas le robot: on paie 240 euros l'hectare, à condition qu'il reste moins de cinq mauvaises herbes au mètre carré.

«Nous comptons ensemble», précise le fondateur, Florent Hubin. «C'est parfois une longue promenade.»
`,
  },
  {
    id: 20504,
    section: "growth",
    hours: 63,
    by: ["basile"],
    picture: "home | La chaudière part le matin, la pompe à chaleur chauffe le soir.",
    title: "La pompe à chaleur livrée avant le souper",
    intro: "Foyerline grandit de 300% par an sur une promesse que le métier jugeait impossible.",
    text: `
À huit heures, la camionnette se gare. À six heures du soir, la maison est chaude et le gaz coupé. Foyerline installe une pompe à chaleur en un jour.

Le secret se trouve dans un hangar de Charleroi, où chaque installation est montée à l'avance sur une planche aux dimensions exactes du mur. Sur place, il ne reste qu'à accrocher et à raccorder.

L'entreprise a équipé 1.900 maisons cette année. Elle perd encore de l'argent. «Nous serons rentables en 2027», promet la cofondatrice, Farah Idrissi. «Ou quelqu'un d'autre le sera à notre place.»
`,
  },
  {
    id: 20505,
    section: "enterprise",
    hours: 120,
    by: ["damien"],
    picture: "factory | Six métiers à tisser et une héritière.",
    title: "Le dernier tisserand de Mouscron a trouvé son héritière sur une brocante",
    intro:
      "Aucun de ses trois enfants ne voulait de l'atelier. Puis une ingénieure de 26 ans a compté les fils d'une couverture.",
    text: `
Marcel Vandenabeele, 79 ans, avait mis trois fois son entreprise en vente. Étaient venus deux promoteurs et un amateur de padel.

Un dimanche, Emma Fastré s'est arrêtée devant son étal. «Dix-huit fils au centimètre», a-t-elle dit. Il a recompté. C'était juste.

Elle travaille depuis un an à ses côtés, pour un demi-salaire et des parts. Dans quatre ans, l'atelier sera à elle. Les couvertures partent à Copenhague et à Tokyo.

> Je cherchais un acheteur. J'aurais dû chercher une cliente. | Marcel Vandenabeele | tisserand
`,
  },
];
