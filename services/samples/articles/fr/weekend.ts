import type { Story } from "../../story.ts";

export const weekend: Story[] = [
  {
    id: 20901,
    section: "weekend",
    hours: 18,
    by: ["damien", "claire"],
    picture: "harbour | À quatre heures du matin, le port travaille à voix basse. | Hanne Priem",
    title: "Vingt-quatre heures dans un port qui ne dort jamais",
    mobile: {
      title: "24 heures au port",
      intro: "Un pilote, une planificatrice et douze tonnes de citrons introuvables.",
    },
    over: "Reportage",
    under: "Une journée, 41 bateaux et une cargaison de citrons évaporée",
    intro:
      "Pour savoir comment va l'économie, on peut lire un rapport. Ou se poster sur un quai à quatre heures du matin, à côté d'une femme qui tient des jumelles et un thermos.",
    type: "weekend",
    date: "Samedi",
    salutation: "Un jour et une nuit dans un port qui ne dort jamais",
    badge: { label: "Grand format", color: "#1F1F1F", textColor: "#F4C95D" },
    tags: ["port: Port"],
    sources: ["Chambre du port", "Halvoren"],
    text: `
Ce qui frappe d'abord, c'est que personne ne crie. Deux cents personnes déchargent un navire de quatre cents mètres, et l'on n'entend que le soupir des grues. «Le bruit est une erreur», explique Ghislaine Smet, qui planifie la nuit. «Quand c'est bruyant, quelque chose est au mauvais endroit.»

@image ship | L'«Halvoren Aurora»: 18.000 conteneurs, 22 membres d'équipage. | Hanne Priem | 3/2

## 4 heures: les citrons

Sur l'écran, chaque conteneur a une couleur. Cette nuit, l'un d'eux est gris. Douze tonnes de citrons sont montées à bord à Valence et n'en sont jamais redescendues.

> Un conteneur ne disparaît pas. Il est là où personne ne regarde. | Ghislaine Smet | planificatrice

@location Quai 869 | Steenlandlaan 2 | Kallo | Belgique | 51.2554 | 4.2717

## 7 heures 30: le pilote

Ward Pieters a fait entrer 4.100 navires dans le port et n'a jamais retrouvé son propre voilier dans la brume. Il grimpe par une échelle de corde, boit un café au goût de diesel et prononce onze mots en une heure. Huit d'entre eux sont «lentement».

@slider Du quai à la grue | harbour | ship | factory | skyline

% 41 | Navires en un jour | pour 310.000 tonnes

@youtube Faire demi-tour avec 400 mètres sur un fleuve de 450

## Midi: dans la boîte

Autrefois, on voyait au port ce qu'un pays achetait. Aujourd'hui, on voit des boîtes. Mais les listes disent tout: moins de cuisines, plus de vélos, et un nombre étonnant de pianos.

@html SCROLLYTELLING |  | large-blanco
<div data-width="640" style="font-family:sans-serif"><h3 style="margin:0 0 8px">Qu'est-il entré aujourd'hui?</h3><details open><summary>Nourriture: 38%</summary>Bananes, café, citrons (à un conteneur près).</details><details><summary>Machines: 27%</summary>Surtout des pièces d'éoliennes.</details><details><summary>Meubles: 9%</summary>Un tiers de moins que l'an dernier.</details></div>

@video 880

@box 20902

@tweet 1790305

@related 20402 20403 20404

## 17 heures: le prix d'une boîte

Au printemps, un conteneur de Shanghai coûtait 1.400 dollars. Il en coûte 2.300. Les armateurs comme Halvoren {HALV} font le grand tour, plus lentement et plus remplis. «On croit que les bateaux transportent des marchandises», dit le courtier Yannick Proost. «Ils transportent du temps.»

@audio 583 | Écouter ce récit

@ad midbanner

@editorial 20401 | Ce week-end aussi

@links Le dossier du port = /dossiers/port | Tous les navires = https://example.org/navires

@image skyline | De la plus haute grue, on voit où tout s'en va. | Hanne Priem | 16/9

## 23 heures 40: du gris au vert

Un peu avant minuit, l'écran clignote. Les citrons sont rangée 44, niveau 5, derrière une cargaison de baignoires. Ghislaine Smet coche une case et verse le dernier café.

«À demain», dit-elle. Il reste onze minutes à aujourd'hui.

@html chatbox
<p>Une question sur ce récit? Posez-la à la rédaction.</p>

@story 20103 | Lire aussi | left

@related 20201 20103 20104
`,
  },
  {
    id: 20902,
    section: "weekend",
    hours: 19,
    by: ["damien"],
    title: "Qu'est-ce qu'un EVP?",
    intro: "L'unité de mesure du commerce mondial, en trois phrases.",
    text: `
**Un EVP est un conteneur de vingt pieds**, soit six mètres et des poussières. La plupart des boîtes que vous dépassez sur l'autoroute en font le double et comptent pour deux.

On y glisse 400 téléviseurs, 48.000 bananes ou, d'après le règlement du port, zéro personne.
`,
  },
  {
    id: 20903,
    section: "weekend",
    hours: 45,
    by: ["oscar"],
    picture: "canal | La corderie de François Thiry se cache derrière les maisons du quai.",
    title: "Le dernier cordier de la Meuse",
    under: "Il fabrique trois kilomètres par semaine et pourrait en vendre quatre",
    intro:
      "François Thiry a 81 ans et marche chaque jour seize kilomètres à reculons. C'est ainsi que l'on fait une corde.",
    type: "weekend",
    date: "Dimanche",
    salutation: "Le dernier cordier de la Meuse",
    lead: "slider",
    locked: true,
    text: `
@slider La corderie de Dave | canal | field | harbour

Une corderie mesure 320 mètres de long et trois de large. À un bout, il y a une roue. À l'autre se tenait, jusqu'en 1974, le frère de François. Un crochet l'a remplacé.

François noue le chanvre à sa taille et recule. La roue tourne, la fibre devient fil. Au bout, il revient et recommence. Cinquante fois par jour.

## Avancer à reculons

Ses clients sont des meuniers, des cirques et une équipe de tournage qui voulait «quelque chose de médiéval». Neuf euros le mètre. Le nylon en coûte 0,40.

> Le nylon retient le bateau. Le chanvre sait pourquoi. | François Thiry | cordier

Il cherche un apprenti depuis douze ans. Six sont venus. Cinq aimaient l'idée. La sixième, Noémie, 24 ans, est là depuis septembre. Au début, elle marchait en avant.

@related 20505 20901
`,
  },
  {
    id: 20904,
    section: "weekend",
    hours: 21,
    by: ["claire"],
    picture: "microphone | Le micro s'ouvre à six heures.",
    title: "Le Coup de cloche: les puces réveillent la Bourse",
    intro:
      "Dix minutes avec Claire Montfort. Au menu: des taux qui baissent sans que personne les abaisse.",
    type: "podcast",
    lead: "audio",
    text: `
@audio 571 | Les puces réveillent la Bourse

Dans cet épisode, le stratégiste Olivier Stas raconte la course au rattrapage des gérants, et une auditrice demande si ses pièces d'or supportent le congélateur.

Un nouvel épisode chaque jour ouvrable à six heures et demie.
`,
  },
  {
    id: 20905,
    section: "companies",
    hours: 25,
    by: ["yasmine"],
    picture: "turbines | Merwind a dressé 64 éoliennes en neuf mois.",
    title: "La mer du Nord vue de la plus haute éolienne",
    intro: "Un technicien de Merwind a emporté une caméra à 187 mètres. Et ses tartines.",
    lead: "video",
    text: `
@youtube À 187 mètres au-dessus de la mer, on mange plus vite

L'ascenseur s'arrête à 160 mètres. Les 27 derniers se font à l'échelle, trois fois par jour. Merwind {MERW} vient de dresser sa dernière machine au large de Zeebruges.

«On me demande toujours si j'ai peur», dit Bram Lauwers. «J'ai peur de l'ascenseur.»
`,
  },
  {
    id: 20906,
    section: "finance",
    hours: 35,
    by: ["lucas"],
    picture: "money | Entrez votre salaire, voyez ce qu'il en reste.",
    title: "Simulateur: quel salaire net l'an prochain?",
    intro:
      "Le budget modifie le bonus à l'emploi et la TVA sur la rénovation. Calculez l'effet pour vous.",
    redirect: "/outils/net",
    text: `
Le simulateur s'ouvre dans une fenêtre séparée.
`,
  },
];
