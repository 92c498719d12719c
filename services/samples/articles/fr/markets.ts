import type { Story } from "../../story.ts";

/**
 * Bodies start at column zero because a template literal keeps indentation, which would put spaces
 * before markers such as ##, >, % and @. Tickers are written {NZO} with no dollar sign; with one,
 * the braces would be evaluated as an expression. Pipes separate fields in picture, quote and
 * figure lines, so they cannot double as punctuation there. Figures lean on each other: in 20104,
 * 54 + 17 + 29 cents make one euro, a quarter of 29 is about 7, and 2 more give the 9-cent drop
 * from 1.74 to 1.65. Entries run by rising hours, 1 to 75.
 */
export const markets: Story[] = [
  {
    id: 20101,
    section: "markets",
    hours: 1,
    by: ["claire"],
    picture: "chip | Contrôle d'une plaquette dans la salle blanche de Silvenne. | Silvenne",
    title: "Silvenne propulse Bruxelles à son plus haut en trois ans",
    mobile: {
      title: "Silvenne porte la Bourse au sommet",
      intro: "Le fabricant de puces relève ses prévisions et gagne 6%. Le marché suit.",
    },
    over: "Bourse",
    intro:
      "Deuxième relèvement de prévisions cette année pour le fabricant de puces. Les investisseurs qui attendaient une pause depuis des mois ont dû racheter en catastrophe.",
    tags: ["puces: Puces", "bourse: Bourse"],
    badge: { label: "À suivre", icon: "inspiration" },
    readMore: true,
    text: `
À neuf heures et quart, les opérateurs pouvaient déjà rayer le reste de leur matinée. Avant l'ouverture, **Silvenne {SILV}** avait annoncé que son chiffre d'affaires progresserait ce trimestre non pas de 8, mais de 14%. Une heure plus tard, l'action gagnait plus de 6% et le Mer du Nord 20 retrouvait un niveau oublié depuis trois ans.

L'explication est presque banale. Les centres de données commandent depuis deux ans plus de mémoire qu'ils ne peuvent en installer. La nouveauté, c'est le retour des clients ordinaires: constructeurs automobiles, fabricants de lave-linge, spécialistes de l'appareil auditif.

> Pour la première fois depuis 2022, aucune de nos lignes ne tourne à mi-régime. | Marijke Tanghe | directrice financière de Silvenne

## La peur de rater le train

Qu'un seul titre soulève toute une Bourse n'a rien de rassurant, tempère Olivier Stas, stratégiste chez le gérant Pennoen & Fils. «La moitié des volumes du jour provenait de fonds sous-investis. Ce n'est pas de la conviction, c'est du rattrapage.»

% 14% | Croissance du chiffre d'affaires | Silvenne tablait encore sur 8% en septembre

La hausse a tout de même débordé du secteur. Aerwick {AERW} et le holding Zennevelt {ZENN}, qui détient 11% de Silvenne, ont terminé en nette progression. À l'autre bout du tableau, l'opérateur Rivotel {RIVO} a reculé après avoir gelé ses tarifs pour l'an prochain.

@related 20102 20203 20201

Vendredi, les clients américains de Silvenne publieront à leur tour. Ceux qui ont acheté aujourd'hui sauront alors s'ils tiennent une tendance ou une belle matinée.
`,
  },
  {
    id: 20102,
    section: "markets",
    hours: 5,
    updated: 2,
    by: ["claire", "simon"],
    picture:
      "bank | La banque centrale se réunit la semaine prochaine pour la dernière fois de l'année.",
    title: "Pourquoi le marché obligataire ne croit plus la banque centrale",
    over: "Analyse",
    intro:
      "Les taux baisseront en mars, dit le marché. Ils ne bougeront pas, dit la banque centrale. L'un des deux se trompe, et la facture sera salée.",
    type: "analyse",
    locked: true,
    sources: ["Pennoen & Fils", "Institut des prix et des salaires"],
    text: `
D'ordinaire, une phrase de la présidente suffit à déplacer les taux d'un dixième de point. Cette semaine, elle en a prononcé dix-sept, et le marché regardait par la fenêtre. Le taux à dix ans est retombé à 2,61%.

Le malentendu tient en deux courbes. La banque centrale regarde les salaires, qui montent encore de 3,4%. Les opérateurs regardent le prix des conteneurs, de l'acier et de la farine, en baisse depuis cinq mois.

@html INSETBOX GRAPHIQUE | box
<table style="width:100%"><tr><th align="left">Taux attendus en juin</th><th>Marché</th><th>Banque</th></tr><tr><td>Taux court</td><td align="center">1,75%</td><td align="center">2,25%</td></tr><tr><td>Dix ans</td><td align="center">2,40%</td><td align="center">2,80%</td></tr></table>

## Trois fins possibles

**Le marché a raison.** Les taux reculent au printemps et les obligations longues rapportent de 5 à 7% sur l'année. Les banques comme Veldhaeve {VELD} y laissent une partie de leur marge.

**La banque a raison.** Les cours doivent alors faire marche arrière. Une obligation à dix ans perdrait 4%, soit davantage qu'un an de coupon.

**Personne n'a raison.** C'est le scénario le plus fréquent. Dans neuf des onze retournements observés depuis 1980, la première baisse est arrivée plus tard que le marché ne l'espérait et plus tôt que la banque ne l'avait promis.

> Une banque centrale qui se dit patiente est le plus souvent indécise. | Sofie Renard | cheffe économiste de l'Institut des prix et des salaires

Pour l'emprunteur, la leçon est plus simple que la théorie: un taux fixe sur vingt ans coûte aujourd'hui moins cher qu'un taux variable sur cinq. C'est rare, et cela ne dure jamais.
`,
  },
  {
    id: 20103,
    section: "markets",
    hours: 10,
    by: ["claire"],
    picture: "ship | Un navire d'Halvoren quitte l'Escaut occidental.",
    title: "Halvoren verse un superdividende et perd pourtant 5%",
    intro:
      "L'armateur distribue 1,80 euro par action. Les investisseurs y lisent surtout qu'il ne commande plus de bateaux.",
    text: `
Une action à 14 euros qui en rapporte 1,80: sur le papier, c'est Noël. Halvoren {HALV} a pourtant passé la journée en queue de peloton.

La clé se trouve en page 23 du communiqué. L'option sur six nouveaux méthaniers, d'une valeur de 1,1 milliard de dollars, «n'a pas été levée». Autrement dit, le conseil n'a pas trouvé meilleur usage de son argent que de le rendre.

«C'est honnête, et c'est sage», estime Denis Compère, analyste chez le courtier Loosveldt. «Qui commande au sommet du cycle rembourse au creux.» Son objectif de cours passe de 17 à 15 euros, son conseil d'acheter à conserver.

Le dividende sera payé le troisième vendredi de janvier.
`,
  },
  {
    id: 20104,
    section: "markets",
    hours: 28,
    by: ["lucas"],
    picture: "factory | Des réservoirs de pétrole au bord du canal.",
    title: "Le baril fond, le plein à peine: où passe la différence?",
    intro:
      "Le pétrole coûte un quart de moins qu'en été. À la pompe, on gagne neuf cents. Suivez l'argent.",
    text: `
Le pétrole de la mer du Nord {NZO} a perdu 24% en cinq mois. Le litre de diesel est passé, lui, de 1,74 à 1,65 euro. De quoi se sentir floué. À tort, pour l'essentiel.

Sur un euro de carburant, 54 cents vont à l'État, et cette part ne bouge pas. Le raffinage, le transport et la marge du pompiste en prennent 17. Reste 29 cents de pétrole. Un quart de moins, cela fait sept cents.

% 29 cents | La part du pétrole dans un euro de diesel | le reste: taxes, raffinage, transport

Les deux cents restants viennent du dollar. Pour savoir si votre station est honnête, ne regardez donc pas le baril, mais le concurrent d'en face: au sein d'une même commune, l'écart atteint en moyenne onze cents.
`,
  },
  {
    id: 20105,
    section: "markets",
    hours: 75,
    by: ["claire"],
    picture: "city | Le quartier d'affaires de Bruxelles, où 41 avis se sont tus.",
    title: "Ces dix actions que les analystes ont cessé de suivre sans rien dire",
    intro:
      "Un conseil de vente fâche un client. Le silence, jamais. La liste des recommandations disparues ressemble furieusement à une liste d'actions à vendre.",
    locked: true,
    type: "analyse",
    tags: ["bourse: Bourse"],
    text: `
En douze mois, 41 objectifs de cours se sont volatilisés à Bruxelles. Aucun communiqué, ou presque. Le motif est toujours le même: «réallocation des ressources de l'équipe».

Nous avons comparé. Les actions abandonnées par un courtier ont fait 6% de moins que l'indice l'année suivante. Avec deux départs, l'écart grimpe à 15%.

## Le silence est un avis

«Un analyste qui n'a rien à dire écrit trois pages. Un analyste qui a du mal à en dire n'en écrit aucune», résume un ancien de la maison Loosveldt.

- Vitrelle {VITR}: de cinq à deux avis
- Tramonto {TRMO}: de quatre à un
- Voltessa {VLTS}: de six à un
- Duinhof {DUIN}: de trois à zéro

Le dernier analyste à suivre Voltessa travaille pour la banque qui prépare sa prochaine augmentation de capital. Il est à l'achat.
`,
  },
];
