import type { Story } from "../../story.ts";

/**
 * The Story[] annotation makes the compiler check each literal, so a misspelt optional field such
 * as salutation is reported here instead of being silently ignored. Optional fields are left out
 * when they do not apply: locked appears on 20402 alone, and salutation on 20403 alone. A quote
 * may stand without its pipe-separated name and role, as in 20402. The editorial 20401 depends on
 * figures in politics story 20301: its 1.27 billion is the last item of a 4.2 billion total, about
 * 30%, which is what "près d'un tiers" refers to. Change one and the other stops matching.
 */
export const opinion: Story[] = [
  {
    id: 20401,
    section: "opinion",
    hours: 3,
    by: ["etienne"],
    title: "La ligne «divers»",
    over: "Éditorial",
    intro:
      "Un budget dont près d'un tiers s'appelle «divers» n'est pas un budget, c'est une promesse avec une virgule.",
    type: "editorial",
    tags: ["budget: Budget"],
    text: `
Il y a un joli mot dans l'accord de cette nuit. Il se trouve tout en bas, là où l'on range ce que l'on préfère ne pas lire à voix haute: _divers_. Il pèse 1,27 milliard.

Quiconque a tenu un ménage connaît cette ligne. On y met les anniversaires, le robinet qui fuit, l'abonnement oublié. Mais dans aucun ménage elle ne dépasse le loyer.

Le gouvernement demande des comptes au citoyen jusque sur son ordinateur. Soit. Mais qui sort son mètre pour les autres commence par se mesurer.

Écrivez-le donc, ce milliard. Et si vous ne le pouvez pas, écrivez au moins ce qui est vrai: nous ne savons pas encore. C'est aussi un budget. Il est seulement plus court.
`,
  },
  {
    id: 20402,
    section: "opinion",
    hours: 15,
    by: ["gauthier"],
    title: "Fichez la paix aux taux d'intérêt",
    intro:
      "Toutes les six semaines, nous écoutons une réunion comme on écoute la météo. Le vrai temps se fait ailleurs.",
    type: "opinion",
    locked: true,
    text: `
Demandez à un étudiant en économie quel est le prix le plus important d'une société, il répondra: le taux d'intérêt. Posez la question à un patron: l'électricité, les salaires, le mètre carré. J'enseigne au premier, mais je crois le second.

Un quart de point ne change rien à un bon investissement. Une usine rentable à 2,25% et plus à 2,50 n'aurait jamais dû voir le jour.

> Bâtir sur un quart de point, c'est bâtir sur du sable, avec un tableur au-dessus.

Nous y consacrons pourtant la moitié de nos débats. C'est commode: un chiffre, une heure fixe, une dame au micro. Les permis d'urbanisme n'ont rien de tout cela.

Je propose donc de sauter la prochaine réunion. Pas la banque: nous. Et de profiter de l'heure libérée pour téléphoner à une commune et demander pourquoi un dossier y dort depuis neuf mois.
`,
  },
  {
    id: 20403,
    section: "opinion",
    hours: 27,
    by: ["solange"],
    title: "Maman et l'application",
    over: "Chronique",
    intro: "La banque a fermé son agence. Maman, elle, a gardé son horaire.",
    type: "chronique",
    salutation: "Chère banque,",
    text: `
Maman a 84 ans. Tous les mardis à dix heures, elle allait à l'agence. Pas pour l'argent. Pour Rita.

Rita prenait des nouvelles de la hanche. Rita savait qu'un virement au petit dernier n'était pas une fraude, mais un anniversaire. Depuis septembre, Rita est une fenêtre de discussion. On lui a laissé son prénom. Une idée du marketing, paraît-il.

«Je lui ai demandé comment allait son mari, raconte maman. Elle m'a donné les heures d'ouverture de Namur.»

Depuis, le mardi à dix heures, elle va chez le boulanger. Il a encore un comptoir, et un avis sur les hanches. L'argent, elle le retire en pistolets.
`,
  },
  {
    id: 20404,
    section: "opinion",
    hours: 52,
    by: ["maud"],
    title: "Ne me demandez plus comment je concilie",
    intro:
      "J'ai trois enfants, deux sociétés et une question qu'on me pose depuis vingt ans. Mon associé a quatre enfants, et ne l'a jamais entendue.",
    type: "opinion",
    text: `
La semaine dernière, débat sur l'exportation. Cinq entrepreneurs, quatre questions sur les devises. La cinquième était pour moi: comment est-ce que je concilie tout cela?

J'ai tenu les comptes. En 2025, on me l'a posée 31 fois. Mon associé Karim, quatre enfants et un chien diabétique: zéro.

Ce n'est pas une affaire de politesse. Chaque minute passée là-dessus n'est pas consacrée à mes marges, à mon usine, à mes projets en Pologne. Or les investisseurs sont dans la salle. De Karim, ils retiennent les chiffres. De moi, l'agenda.

Alors, pour le prochain modérateur: nos exportations ont gagné 22%, le zloty joue contre nous et la petite est à la piscine. Cette dernière information était gratuite.
`,
  },
  {
    id: 20405,
    section: "opinion",
    hours: 106,
    by: ["gauthier"],
    title: "L'épargnant n'est pas un lâche",
    intro:
      "Chaque année, on explique au Belge qu'il devrait investir. Et s'il comptait mieux que nous?",
    type: "opinion",
    text: `
Il dort 310 milliards sur les livrets, et chaque expert sait pourquoi c'est une erreur. L'inflation les grignote. La Bourse fait mieux. Le Belge a peur.

J'ai interrogé des ménages pendant trois ans. Ils n'ont pas peur: ils sont leur propre assureur. Le toit, la voiture, la fille qui veut soudain étudier à Liège, tout cela se trouve sur ce livret et doit pouvoir en sortir demain.

Retirez ce matelas, il reste en moyenne 12.000 euros par ménage. Qu'ils aillent en Bourse, très bien. Mais ce n'est plus 310 milliards, c'est moins d'un cinquième.

Le reste n'est pas de la peur. C'est de la plomberie.
`,
  },
];
