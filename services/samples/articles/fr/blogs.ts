import type { LiveBlog } from "../../story.ts";

export const blogs: LiveBlog[] = [
  {
    id: 29001,
    section: "markets",
    running: true,
    node: 2970,
    by: ["claire"],
    picture: "market | Les cours suivis à la trace.",
    title: "Marchés en direct: les puces tiennent la Bourse à flot",
    intro: "Les cours, les chiffres et les rumeurs du jour, minute par minute.",
    posts: [
      {
        title: "Silvenne accélère encore",
        text: `Un deuxième courtier relève son objectif sur le fabricant de puces {SILV}, de 430 à 475 euros.

> Le marché ne compte pas encore l'usine qui n'ouvrira qu'en 2029. | Denis Compère | analyste chez Loosveldt`,
      },
      {
        title: "Halvoren reste à la peine",
        text: "L'armateur {HALV} digère mal l'abandon de ses méthaniers. Le fret entre Rotterdam et Singapour a perdu 3% cette semaine.",
      },
      {
        title: "L'euro vise 1,12 dollar",
        text: "Les ventes au détail américaines déçoivent, la monnaie unique en profite. Les exportateurs un peu moins.",
      },
      {
        title: "Feu vert pour le patch cardiaque d'Orvalys",
        text: "Le régulateur autorise la société de biotechnologie {ORVA} à lancer une troisième phase avec 1.400 patients.",
      },
      {
        title: "L'or frôle son record",
        text: "L'once {XAU} s'échange à un prix jugé impensable l'an dernier. Les bijoutiers voient surtout arriver des vendeurs.",
      },
      {
        title: "Vitrelle redoute sa facture de gaz",
        text: "Le verre fond à 1.500 degrés, et Vitrelle {VITR} le sent passer: 18 millions de surcoût attendus cet hiver.",
      },
      {
        title: "Zennevelt rachète ses propres actions",
        text: "Le holding {ZENN} a repris 42.000 titres cette semaine. La décote retombe à 21%.",
      },
      {
        title: "Kemavel redémarre son vapocraqueur",
        text: "Six semaines d'entretien s'achèvent chez Kemavel {KEMV}. «Enfin de la vapeur», souffle le directeur.",
      },
      {
        title: "Les taux glissent encore",
        text: "Le dix ans cède trois points de base. L'immobilier coté, Stavoort {STAV} en tête, applaudit.",
      },
      {
        title: "Rivotel gèle ses tarifs",
        text: "L'opérateur {RIVO} n'augmentera pas ses prix l'an prochain. Ses concurrents l'ont fait, et y ont perdu 60.000 clients.",
      },
      {
        title: "Dernière éolienne pour Merwind",
        text: "La soixante-quatrième machine tourne au large de Zeebruges. Merwind {MERW} alimentera 400.000 ménages dès mars.",
      },
      {
        title: "Novarca coupe la prime de télétravail",
        text: "L'éditeur de logiciels {NVRC} économise six millions sur les chaises et le café. Le personnel garde les chaises.",
      },
      {
        title: "Palmeville remplit déjà son été",
        text: "Le gestionnaire de villages de vacances {PLMV} a loué 71% de ses bungalows pour juillet, contre 58% il y a un an.",
      },
      {
        title: "Le cuivre se fait rare",
        text: "Metalune {METL} en extrait de vieux câbles et voit la tonne gagner 2%. Les voleurs aussi suivent les cours, note la police des chemins de fer.",
      },
      {
        title: "Lindeval gagne des parts de marché",
        text: "La chaîne {LNDV} croît plus vite que le secteur pour le troisième trimestre. Les petits magasins tirent le groupe.",
      },
      {
        title: "Encore à l'agenda",
        text: `- Les inscriptions au chômage américaines
- Une adjudication de bons du Trésor
- Le rapport trimestriel de Caromonde

L'assureur {CARM} a déjà prévenu que la tempête de novembre coûterait moins que prévu.`,
      },
    ],
  },
  {
    id: 29002,
    section: "politics",
    by: ["aurore"],
    picture: "parliament | La nuit du budget.",
    title: "La nuit du budget, heure par heure",
    intro: "Seize heures de négociation, quatre partis et une imprimante en panne.",
    posts: [
      {
        minutes: 90,
        title: "Accord: 4,2 milliards",
        text: `Le Premier ministre le confirme sur les marches. «Nous sommes fatigués, et nous avons fini.»

% 4,2 milliards | Effort total | dont la moitié en recettes nouvelles`,
      },
      {
        minutes: 130,
        title: "L'imprimante est en panne",
        text: `L'accord existe, mais il refuse de sortir de la machine. Un collaborateur file à vélo chez le libraire.

@tweet 1790501`,
      },
      {
        minutes: 205,
        title: "Le retour des sodas",
        text: `La taxe enterrée à minuit redevient une bonne idée à trois heures et quart.

@html Taxe sur les sodas
<div style="font-family:sans-serif;padding:8px;color:#222"><strong>Combien coûte une canette?</strong><details open><summary>Aujourd'hui: 1,10 euro</summary>Dont 4 centimes d'accises.</details><details><summary>Demain: 1,18 euro</summary>Si l'accord tient jusqu'au matin.</details></div>`,
      },
      {
        minutes: 290,
        title: "Un quart d'heure de pause",
        text: `Deux présidents de parti font ensemble le tour du bâtiment. On n'avait plus vu cela depuis l'été.

@youtube Le tour de la rue de la Loi en six minutes`,
      },
      {
        minutes: 410,
        title: "Du saumon",
        text: `On a livré du saumon. Mauvais signe, jugent les habitués: quand l'accord est proche, on s'en tient aux sandwichs.

@image food | Le traiteur est passé par la porte de service. | Hanne Priem | 3/2`,
      },
      {
        minutes: 620,
        title: "Les chiffres sont sur la table",
        text: "L'administration évalue le trou à 4,2 milliards, 300 millions de plus que la semaine dernière.",
      },
      {
        minutes: 900,
        title: "C'est parti",
        text: "Le comité restreint s'installe à treize heures. La ministre du Budget a prévu des chaussures de rechange.",
      },
    ],
  },
];
