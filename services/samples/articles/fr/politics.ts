/*
 * Provides five French political and economic articles as constant data in a single exported
 * array. Listing fields and body text sit side by side in each record, and pages refer to a record
 * by its id alone. homePage puts 20301 first in its breaking block and places 20302, 20303 and
 * 20304 further down. The link also runs outwards, as the body of 20303 names editorial 20401 from
 * the opinion array. Several facts are repeated between stories and between the fields of one
 * story, so edits to numbers or times need following through.
 */
import type { Story } from "../../story.ts";

/**
 * The five items of 20301 must add up to its headline: 780 + 640 + 410 + 1,100 + 1,270 million is
 * 4,200 million, or 4.2 billion. Its 640 million returns in the intro of 20303, and its 1.27
 * billion in editorial 20401. Within a story, the caption often repeats the body: 8h02 in 20305,
 * or the forty centimetres in 20304, which is 25.40 metres less the 25 allowed. The locked flag is
 * independent of type, since 20303 sets both and 20305 sets locked alone. A badge takes a color
 * here, where market story 20101 gives an icon.
 */
export const politics: Story[] = [
  {
    id: 20301,
    section: "politics",
    hours: 1,
    by: ["aurore"],
    picture: "parliament | Les négociateurs ont quitté le parlement à cinq heures moins dix.",
    title: "Après une nuit blanche, le gouvernement trouve 4,2 milliards",
    intro:
      "L'accord budgétaire est tombé à cinq heures moins dix. Les accises montent, le bonus à l'emploi survit et un ministre a des choses à expliquer.",
    badge: { label: "Dernière minute", color: "#0B5D57" },
    tags: ["budget: Budget"],
    text: `
Plus de café à trois heures, plus de saumon à quatre, plus de patience quelque part entre les deux. À cinq heures moins dix, le Premier ministre est sorti avec une seule feuille: 4,2 milliards d'économies et de recettes.

- Accises sur le tabac et les sodas: 780 millions
- Contrôle des sociétés de management: 640 millions
- Moins de consultants externes: 410 millions
- Achats militaires reportés: 1,1 milliard
- Divers, car c'est le mot employé: 1,27 milliard

Le bonus à l'emploi pour les bas salaires est sauvé. En échange, la TVA réduite disparaît pour la rénovation des logements de moins de quinze ans.

> Personne n'obtient ce qu'il voulait. C'est la définition d'un budget. | Hugo Pauwaert | secrétaire d'État

Le texte arrive jeudi au parlement. La ligne «divers» risque d'y occuper plus de temps que toutes les autres.
`,
  },
  {
    id: 20302,
    section: "politics",
    hours: 8,
    by: ["simon"],
    picture: "factory | La métallurgie a engagé 2.100 personnes ce trimestre.",
    title: "La croissance surprend à 0,4%",
    intro:
      "L'industrie repart, la construction cale et le Belge épargne comme si demain était incertain.",
    sources: ["Institut des prix et des salaires"],
    text: `
L'Institut des prix et des salaires attendait 0,2%. Ce fut 0,4. Dans un pays qui compte sa croissance après la virgule, cela s'appelle un doublement.

La bonne surprise vient des usines: la chimie et le métal ont produit 1,3% de plus que cet été. La construction, elle, recule pour le cinquième trimestre d'affilée.

Le plus frappant est ce que les ménages ne font pas. Ils gagnent plus, mais leur taux d'épargne grimpe à 14,8%. «Les gens ont de l'argent et pas d'envies», résume la cheffe économiste, Sofie Renard.
`,
  },
  {
    id: 20303,
    section: "politics",
    hours: 36,
    by: ["aurore", "simon"],
    picture: "office | De plus en plus d'indépendants travaillent en société.",
    title: "Ce que rapporte vraiment la chasse aux sociétés de management",
    over: "Analyse",
    intro:
      "Le gouvernement inscrit 640 millions. Les quatre tentatives précédentes ont rapporté, en moyenne, un tiers du montant promis.",
    type: "analyse",
    locked: true,
    text: `
Le pays compte 214.000 sociétés qui n'ont qu'un seul associé actif et un seul gros client. Depuis 2009, chaque gouvernement a voulu les taxer comme des salariés. Chacun a inscrit un montant, aucun ne l'a atteint.

## Le problème avec la sévérité

Dès qu'une règle change, la société change aussi. Un deuxième client deux jours par an, une épouse administratrice, un bail pour le garage. Les comptables appellent cela de l'entretien.

% 34% | Rendement moyen | de ce que quatre gouvernements avaient budgété

Le nouveau texte ne compte plus les clients: il demande qui paie l'ordinateur. Travailler sur le matériel du client, c'est être présumé salarié.

> J'attends des ventes record d'ordinateurs portables en décembre. | Nele Cappoen | avocate fiscaliste

Le fisc obtient 120 contrôleurs. Au rythme actuel, il leur faudrait 31 ans pour visiter chaque société une fois.

@editorial 20401 | L'éditorial
`,
  },
  {
    id: 20304,
    section: "politics",
    hours: 82,
    by: ["aurore"],
    picture: "court | Onze ans de procédure pour quarante centimètres.",
    title: "Quarante centimètres de trop: une commune rembourse 3.100 amendes",
    intro:
      "Un géomètre pensionné a mesuré la distance entre deux panneaux. Il avait gardé sa roue.",
    text: `
Une amende de stationnement n'est valable que si le panneau se trouve à moins de 25 mètres du premier emplacement. Rue du Moulin, il était à 25 mètres et 40 centimètres. C'est Roger Haesaert, 71 ans, qui l'a constaté, avec la roue de mesure de sa première vie.

Onze ans plus tard, le tribunal lui donne raison. La commune rembourse 178.000 euros, intérêts compris.

Lui touchera 55 euros. «Ce n'était pas une question d'argent, dit-il. C'était une question de quarante centimètres.»
`,
  },
  {
    id: 20305,
    section: "politics",
    hours: 132,
    by: ["damien"],
    picture: "datahall | Le centre de données a déposé sa demande à 8h02.",
    title: "À qui le dernier mégawatt?",
    intro:
      "Une boulangerie, un centre de données et un hôpital ont demandé le même jour un raccordement plus puissant. Il y avait du courant pour un seul.",
    locked: true,
    text: `
Sur la carte du gestionnaire de réseau Voltbaan, le Brabant wallon vire au rouge foncé. Rouge signifie: complet jusqu'en 2031. On peut y agrandir une usine, à condition qu'elle se passe d'électricité.

En septembre, trois demandes sont arrivées le même jour. L'hôpital veut un second scanner. La boulangerie veut quitter le gaz. Le centre de données veut tout, comme toujours.

## Premier arrivé, premier servi

La loi est courte: l'heure du dépôt décide. Le centre de données a cliqué à 8h02, l'hôpital à 8h40. Le boulanger dormait, puisqu'il travaille la nuit.

> Un juge devra bientôt dire si un croissant est plus vital qu'un serveur. | Bastien Smal | avocat en droit de l'énergie

Les trois voisins ont fini par s'arranger. Les serveurs tournent la nuit, quand il fait frais, et leur chaleur fait lever la pâte.
`,
  },
];
