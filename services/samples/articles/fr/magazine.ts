import type { Story } from "../../story.ts";

export const magazine: Story[] = [
  {
    id: 21001,
    section: "magazine",
    topic: "food",
    hours: 10,
    by: ["zelie"],
    picture: "food | Fenouil rôti, beurre noisette.",
    title: "Le restaurant à une table, complet jusqu'au printemps",
    over: "Saveurs",
    intro:
      "La cheffe Charlotte Verbruggen cuisine pour huit inconnus qui, au dessert, échangent leurs numéros.",
    readMore: true,
    text: `
La table est en noyer, longue de quatre mètres et plus âgée que la cheffe. On n'y réserve pas une heure, mais une chaise. Le voisin est une surprise.

> Je ne prépare pas un menu. Je prépare une conversation. | Charlotte Verbruggen | cheffe

## Le pain d'abord

Il n'y a pas de carte. Il y a un pain, qu'il faut rompre et faire passer. «Les gens qui ont partagé du pain se parlent», dit-elle. Suivent le fenouil, le bar et une tarte dont personne ne connaît le nom.

@image food | Le bar vient d'un seul pêcheur, qui téléphone quand il en a. | Nelle Brousse | 3/2

@location Table Huit | Rue du Sureau 8 | Namur | Belgique | 50.4642 | 4.8652

% 8 | Chaises | et aucune face au mur

@slider Huit services | food | shop | home

@story 21002 | Essayez chez vous: la recette du fenouil

@links Réserver = https://example.org/table-huit | Le trajet = /mirelo/trajet

@audio 584 | Écoutez la cheffe

La soirée coûte 95 euros, vin compris. Le dernier arrivé fait la vaisselle. Ce n'est écrit nulle part, mais c'est toujours ainsi.
`,
  },
  {
    id: 21002,
    section: "magazine",
    topic: "food",
    hours: 34,
    by: ["zelie"],
    picture: "food | Avec de la patience, le fenouil devient sucré.",
    title: "Fenouil, beurre noisette et vraies noisettes",
    over: "Recette",
    intro: "Quatre ingrédients, une demi-heure et une maison qui sent le biscuit.",
    text: `
- 2 gros fenouils
- 80 grammes de beurre
- Une poignée de noisettes
- Un demi-citron

Coupez le fenouil en tranches épaisses et laissez-le dorer dix minutes par face. Ne le pressez pas. Pendant ce temps, faites fondre le beurre jusqu'à ce qu'il brunisse.

Hachez les noisettes, versez le tout, terminez par le citron. Ceux qui n'aiment pas le fenouil ne l'ont jamais laissé cuire assez longtemps.
`,
  },
  {
    id: 21003,
    section: "magazine",
    topic: "food",
    hours: 79,
    by: ["oscar"],
    picture: "food | Un plateau d'hiver peut se contenter de trois fromages.",
    title: "Trois fromages suffisent",
    over: "Saveurs",
    intro: "Pour l'affineur Corentin Raes, un plateau trop garni trahit un hôte indécis.",
    text: `
«Un dur, un doux et un qui pue», énumère Corentin Raes. «Le reste est de la décoration.» Il affine 900 meules dans l'ancien coffre d'une banque de Verviers.

Sortez-les deux heures à l'avance. Rangez-les par ordre de courage. Et ne coupez jamais la pointe: c'est le meilleur morceau, et toute la table le sait.
`,
  },
  {
    id: 21004,
    section: "magazine",
    topic: "travel",
    hours: 13,
    by: ["oscar"],
    picture: "lake | Le train longe le lac au moment où l'on ouvre les yeux.",
    title: "S'endormir à Bruxelles, se réveiller en montagne",
    over: "Évasion",
    intro:
      "Le train de nuit est de retour. Il grince, il est trop chauffé, et vous ne voudrez plus jamais prendre l'avion.",
    text: `
Il part à 21h14 de la voie 4, bleu et un peu trop vieux. Au bar, une professeure boit un thé avec un coursier à vélo. À onze heures, on éteint et le roulis commence.

Le secret, c'est la couchette du haut. Elle est étroite, mais on n'y entend que les rails. À six heures, un croissant glisse sous la porte. Dehors, tout est blanc.

% 89 euros | Un lit, aller simple | petit-déjeuner et paysage compris

@location Hôtel Sonnwies | Dorfplatz 3 | Mittelried | Autriche | 47.1167 | 11.8833

Emportez des bouchons d'oreille et un livre que vous ne finirez pas.
`,
  },
  {
    id: 21005,
    section: "magazine",
    topic: "travel",
    hours: 104,
    by: ["zelie"],
    picture: "beach | Hors saison, la plage n'est à personne.",
    title: "Pourquoi il faut aller à la mer en janvier",
    over: "Évasion",
    intro:
      "Pas de parking complet, pas de musique, pas de glaces. Du vent et des croquettes aux crevettes.",
    text: `
En juillet, 190 personnes se partagent cent mètres de sable. En janvier, elles sont deux, dont un chien.

Dormez au Coq, marchez jusqu'à Wenduine et rentrez en tram quand vos oreilles abandonnent. Les croquettes sont les mêmes qu'en été, mais le cuisinier a le temps de les frire.
`,
  },
  {
    id: 21006,
    section: "magazine",
    topic: "interior",
    hours: 16,
    by: ["zelie"],
    picture: "home | La cuisine au centre, les cloisons au grenier.",
    title: "Trente-huit mètres carrés et un piano",
    over: "Intérieur",
    intro:
      "L'architecte Sidonie Mathieu a supprimé toutes les portes et gagné un salon de musique.",
    text: `
Ici, chaque chose en fait deux. L'escalier est une bibliothèque, le canapé un lit d'ami, et la table de cuisine roule au-dessus de la baignoire. Seul le piano est un piano.

«On croit que vivre petit, c'est jeter», dit Sidonie Mathieu. «C'est choisir ce qui a le droit de rester.»

@slider Une pièce, cinq coins | home | gallery | office

Les travaux ont coûté 61.000 euros. Les voisins se souviennent surtout de l'arrivée du piano.
`,
  },
  {
    id: 21007,
    section: "magazine",
    topic: "design",
    hours: 38,
    by: ["oscar"],
    picture: "home | Quatre-vingt-dix grammes et pas d'interrupteur.",
    title: "Une lampe qui s'allume d'une pichenette",
    over: "Design",
    intro:
      "Le designer Jeff Mulard détestait les interrupteurs. Il lui a fallu douze ans pour en supprimer un.",
    text: `
Poussez-la, elle se balance et s'éveille. Plus elle oscille, plus elle éclaire. Immobile, elle s'éteint doucement, juste le temps de rejoindre son lit.

Les 500 premières sont vendues. Les chats semblent constituer le cœur de cible.
`,
  },
  {
    id: 21008,
    section: "magazine",
    topic: "car",
    hours: 51,
    by: ["oscar"],
    picture: "car | Le moteur électrique tient sous l'ancien capot.",
    title: "Ancêtre cherche prise de courant",
    over: "Auto",
    intro:
      "Dans un garage de Ciney, les voitures de collection changent de cœur. Les puristes viennent s'indigner, puis commandent.",
    text: `
Le vieux moteur repose sur un coussin, comme une dent arrachée. À sa place, 30 kilowattheures et un silence dont les propriétaires mettent un moment à se remettre.

Comptez 28.000 euros, et tout est réversible. «Personne n'est jamais revenu en arrière», assure la garagiste, Wendy Blaise. «Le bruit, lui, est en option. Par les haut-parleurs.»
`,
  },
  {
    id: 21009,
    section: "magazine",
    topic: "fashion",
    hours: 59,
    by: ["zelie"],
    picture: "fashion | Un manteau taillé dans une voile.",
    title: "Un seul manteau pour le reste de votre vie",
    over: "Mode",
    intro:
      "L'atelier Grand Large répare chaque couture gratuitement, même dans trente ans. Cela change la façon de coudre.",
    text: `
«Quand on doit réparer à vie, on coud mieux», constate Hilde Aspeslagh. Ses manteaux sont taillés dans de vieilles voiles, et les boutons tiennent par cinq fils au lieu de deux.

Ils coûtent 690 euros. Les clients les renvoient avec une lettre: cet accroc, c'était Lisbonne, cette tache, notre fille. Les lettres finissent dans la doublure.
`,
  },
  {
    id: 21010,
    section: "magazine",
    topic: "architecture",
    hours: 84,
    by: ["oscar"],
    picture: "city | À 31 mètres, la douche a vue sur les lumières de la ville.",
    title: "Dormir dans un château d'eau, se doucher à 31 mètres",
    over: "Architecture",
    intro:
      "Pendant six ans, on lui a répété que c'était impossible. Les pompiers l'ont dit deux fois.",
    text: `
Un château d'eau est fait pour être plein. Vide, il chante. L'architecte Paul Salens y a suspendu six chambres de bois, comme les tiroirs d'une commode, sans toucher le mur. Le chant s'est arrêté.

Tout en haut, une douche entre quatre fenêtres. Par temps clair, on voit jusqu'en France. Et réciproquement.
`,
  },
  {
    id: 21011,
    section: "magazine",
    topic: "art",
    hours: 96,
    by: ["zelie"],
    picture: "gallery | L'installation compte 1.200 réveils.",
    title: "L'artiste qui collectionne les matins",
    over: "Art",
    intro:
      "Camille Devresse a demandé à 1.200 personnes leur réveil. Ils sonnent tous, jamais ensemble.",
    text: `
Dans un ancien gymnase de La Louvière, 1.200 réveils font tic-tac. Chacun est réglé sur l'heure préférée de son propriétaire: 6h10 pour un pêcheur, 11h45 pour un batteur.

À sept heures, c'est assourdissant. À trois heures du matin, un seul sonne. Il appartient à une infirmière qui, ensuite, était en congé.
`,
  },
  {
    id: 21012,
    section: "magazine",
    topic: "sport",
    hours: 127,
    by: ["oscar"],
    picture: "field | Le club s'entraîne sans montre.",
    title: "Le club de course où l'heure est interdite",
    over: "Sport",
    intro:
      "Ni montre, ni plan, ni applaudissements. Les Escargots sont 340, et nul ne sait qui est le plus rapide.",
    text: `
Ils partent de l'écluse le dimanche à dix heures, ou à peu près. Qui parle court bien. Qui halète doit raconter une blague.

La docteure Isabelle Franck a fondé le club après sa troisième blessure. Depuis, un seul membre s'est fait mal. Il a trébuché sur un autre club.
`,
  },
  {
    id: 21013,
    section: "magazine",
    topic: "lifestyle",
    hours: 67,
    by: ["zelie"],
    picture: "home | Une bonne liste tient sur une enveloppe.",
    title: "Le bonheur des listes courtes",
    over: "Art de vivre",
    intro:
      "Nous avons demandé à vingt personnes débordées ce qu'elles ont cessé de faire. Réponse la plus fréquente: répondre.",
    locked: true,
    text: `
Une chirurgienne ne lit plus les nouvelles avant midi. Un bourgmestre a renoncé au «petit coup de fil». Une mère de quatre enfants ne repasse plus les draps, «et tout le monde est vivant».

Personne ne regrette ce qu'il a rayé. On regrette un peu, en revanche, la fierté de s'en plaindre.
`,
  },
  {
    id: 21014,
    section: "magazine",
    topic: "lifestyle",
    hours: 112,
    by: ["zelie"],
    picture: "paper | Le grand jeu de fin d'année.",
    title: "Jouez au grand quiz de Mirelo",
    over: "Quiz",
    intro: "Vingt questions sur la table, les voyages et les gens qui auraient dû se méfier.",
    redirect: "/mirelo/quiz",
    text: "Le quiz s'ouvre dans une fenêtre séparée.",
  },
  {
    id: 21015,
    section: "magazine",
    topic: "travel",
    hours: 43,
    by: ["zelie", "oscar"],
    picture: "beach | La plage de Middelkerke, vue du tram de la côte.",
    title: "Soixante-sept kilomètres de mer pour trois euros",
    mobile: {
      title: "67 kilomètres de mer pour trois euros",
      intro: "Trois jours de tram, quatorze arrêts, une contrebasse et trop de crevettes.",
    },
    over: "Évasion",
    intro:
      "Le tram de la côte met 2 heures 24. Nous avons mis trois jours, et sommes descendus quatorze fois.",
    lead: "slider",
    sources: ["Archives de la côte"],
    text: `
@slider De Knokke à La Panne | beach | ship | harbour | canal

Le premier tram quitte Knokke à 5h04. À bord: deux boulangers, un infirmier et nous. Personne ne regarde la mer. Elle n'est pas encore levée.

À Heist, le soleil sort derrière un parking. C'est plus beau qu'il n'y paraît. Un homme au détecteur de métaux montre sa récolte: quatre pièces, une boucle d'oreille, une fourchette.

@youtube Le lever du soleil à Heist, soixante fois plus vite

## Zeebruges: un café et des grues

Au foyer des marins, le café coûte un euro et s'accompagne d'une histoire. La nôtre parlait d'un cuistot, d'une tempête et de 300 œufs.

Le tram traverse le port de part en part. À gauche, des voitures neuves. À droite, de vieux bateaux. Au milieu, une dame et sa tarte.

@box 21016

Après Blankenberge, les immeubles rapetissent et les voix montent. Une école monte. Une école descend. Il reste un gant.

% 67 km | La plus longue ligne de tram au monde | c'est ce qu'ils disent, et nous avons du sable dans les chaussures

## Le Coq: comme si de rien n'était

Villas blanches, toits rouges, aucune tour. En 1889, quelqu'un a écrit qu'ici on bâtirait bas. Tout le monde a obéi.

Nous dormons au-dessus d'un fleuriste. Le petit-déjeuner monte dans un panier, au bout d'une corde. En janvier, il reste [toujours une chambre](/mirelo/pourquoi-il-faut-aller-a-la-mer-en-janvier-21005.html).

> La mer est gratuite. C'est pour cela que si peu de gens la regardent. | Rosa Dewaele | sauveteuse depuis 51 ans

À Bredene, on mange des crevettes dans un cornet de papier. Les mouettes connaissent l'horaire.

@tweet 1790410

@location Café du Terminus | Digue de mer 12 | Ostende | Belgique | 51.2344 | 2.9131

Ostende est une ville et se comporte comme telle. Nous y ratons le tram deux fois, à cause d'un orgue dans un café.

@html Conseil
<p style="margin:0 8px;font-family:Georgia,serif;font-size:18px;text-align:center"><em>Le conseil du conducteur:</em> asseyez-vous à l'arrière, côté mer.</p>

Le plus beau tronçon commence à Raversijde. Pendant six kilomètres, le tram frôle l'eau de si près que les vitres salent.

@image beach | Les jours de tempête, la mer lèche les rails. | Nelle Brousse | 16/9

@ad midbanner

@audio 584 | Écoutez le tram par vent de force 7

À Nieuport, un garçon traverse un pont, une contrebasse sur le dos. Personne ne s'étonne, pas même le pont.

@slider Ce qu'on emporte à la mer | fashion | paper | food

## Dans votre sac

- Un pull, même en **août**
- Des pièces pour la longue-vue de _Middelkerke_
- Un livre qui [supporte le sable](https://example.org/livres)

Le tram roule à l'électricité de Merwind {MERW}, dit un autocollant sur la vitre. Une mouette y a ajouté des lunettes.

@video 880

Les derniers arrêts portent le nom de choses disparues: le casino, le phare, la laiterie.

À La Panne, la voie s'arrête dans les dunes. Le conducteur change de bout, déplace son coussin et demande: «On y retourne?»

@story 21005 | Encore la mer

@links Les horaires = https://example.org/tram | Les plus beaux arrêts = /mirelo/arrets
`,
  },
  {
    id: 21016,
    section: "magazine",
    topic: "travel",
    hours: 170,
    by: ["oscar"],
    picture: "harbour | Le premier tram du jour, un peu après Zeebruges.",
    title: "Voyagez comme une conductrice",
    over: "Évasion",
    intro: "Trois conseils de quelqu'un qui est passé 11.000 fois devant la mer.",
    text: `
## Voyagez comme une conductrice

**Montez là où personne ne monte.** L'arrêt avant le plus couru a toujours une place libre.

@image harbour | À gauche la mer, à droite tout le reste. | Nelle Brousse | 3/2

> Qui est pressé prend le train. | Gerda Maes | 26 ans de tram
`,
  },
];
