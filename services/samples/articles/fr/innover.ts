import type { Story } from "../../story.ts";

/** The sample articles about technology, research and work. */
export const innover: Story[] = [
  {
    id: 20801,
    section: "tech",
    hours: 4,
    by: ["yasmine"],
    picture: "data | Une rangée de serveurs. Les lumières bleues ne servent à rien.",
    title: "L'assistant qui a appris à dire non",
    intro:
      "Pendant un an, Novarca a laissé son agent virtuel accepter tout ce qu'on lui demandait. C'était bien le problème.",
    tags: ["ia: Intelligence artificielle"],
    readMore: true,
    text: `
Un client demandait une ristourne, il l'obtenait. Un autre voulait des excuses, il en recevait onze. Quand quelqu'un a réclamé un poème sur sa facture, la conversation a duré quarante minutes.

**Novarca {NVRC}** a réécrit son assistant. Il refuse désormais dans une conversation sur six. La satisfaction est passée de 6,8 à 8,1.

> Les gens ne veulent pas un oui. Ils veulent savoir à quoi s'en tenir. | Stijn Aelvoet | responsable produit chez Novarca

Dix-neuf fournisseurs d'énergie l'utilisent, et une entreprise de pompes funèbres. Pour elle, il écrit encore des poèmes.

@related 20802 20805
`,
  },
  {
    id: 20802,
    section: "tech",
    hours: 48,
    by: ["yasmine"],
    picture: "office | L'équipe qui vend la lenteur, pour une fois sans écran.",
    title: "Cet ordinateur est lent, et c'est écrit sur la boîte",
    intro:
      "Ni notifications, ni vidéos, trois relevés de courrier par jour. À 640 euros, il est épuisé jusqu'en avril.",
    text: `
Il démarre en onze secondes, puis ne sait presque rien faire. Écrire, calculer, envoyer un message à heures fixes. À qui réclame un film, il conseille un livre.

Son inventeur, Martin Gillard, en avait fabriqué cinquante pour des amis qui peinaient sur leur thèse. Il en a vendu 7.000. La moitié des acheteurs a moins de trente ans.

De grandes marques l'ont contacté pour un rachat. Il a lu leurs courriels à dix-sept heures.
`,
  },
  {
    id: 20803,
    section: "innovation",
    hours: 21,
    by: ["yasmine"],
    picture: "factory | Le silo pilote de Seneffe garde la chaleur de l'été.",
    title: "Un silo de sable brûlant chauffe 800 maisons",
    intro:
      "À Seneffe, une ancienne centrale met l'été en conserve. L'ingrédient principal se vend au magasin de bricolage.",
    lead: "video",
    text: `
@video 881

Du sable à 600 degrés, bien isolé, ne perd qu'un demi-degré par jour. Remplissez-le en août d'électricité solaire bon marché: en janvier, il en reste pour tout un quartier.

La Haute École du Sillon a installé le silo dans une tour de refroidissement à l'arrêt. Coût: 3,4 millions d'euros, le dixième d'une batterie équivalente.

@image construction | Le silo en chantier: 12 mètres de sable, 80 centimètres d'isolant. | Haute École du Sillon | 16/9

Un seul défaut: le sable rend de la chaleur, pas du courant. «Personne ne s'est jamais plaint d'une douche chaude», répond la cheffe de projet, Anne-Lise Marteau.
`,
  },
  {
    id: 20804,
    section: "innovation",
    hours: 87,
    by: ["yasmine"],
    picture: "laboratory | Le mycélium lie les copeaux en panneaux.",
    title: "Un isolant à base de champignons passe l'épreuve du feu",
    intro:
      "Après quarante minutes de flammes, le panneau était noir d'un côté et tiède de l'autre.",
    text: `
Chaque semaine, les champignonnières jettent 600 tonnes de paille usagée. Fongilène en fait des panneaux, liés par le champignon lui-même.

Restait l'essai au feu. La norme: trente minutes. Le résultat: quarante, après quoi les instruments ont fondu.

Deux cents logements seront isolés au printemps. La première semaine, ils sentiront la forêt.
`,
  },
  {
    id: 20805,
    section: "hr",
    hours: 12,
    by: ["maud"],
    picture: "office | Le mardi, tout le monde est au bureau. Justement.",
    title: "Supprimons le mardi",
    intro:
      "Les télétravailleurs viennent tous le même jour. Un assureur a tiré les jours au sort et gagné un quart de salles de réunion.",
    text: `
Le mardi, le parking est plein, la machine à café vide et chaque salle occupée par quelqu'un qui téléphone. Le vendredi, le réceptionniste compte les dalles du plafond.

Caromonde {CARM} a réparti ses 1.800 employés en quatre couleurs. Chacune a deux jours fixes, qui changent tous les trimestres. L'occupation est tombée de 104 à 71%, sans que personne vienne moins souvent.

La résistance a duré trois semaines. Ensuite, on a redécouvert des collègues que l'on croyait partis.
`,
  },
  {
    id: 20806,
    section: "hr",
    hours: 65,
    by: ["basile"],
    picture: "factory | Une fiche de paie tient sur un écran. L'explication, non.",
    title: "Ils ont affiché tous les salaires au mur",
    intro: "Deux départs, neuf augmentations et, à la surprise générale, la paix.",
    locked: true,
    text: `
La patronne, Élise Hazard, a hésité trois ans. En mars, elle a punaisé la liste: 146 noms, 146 montants, le sien tout en haut.

Le premier jour, on a peu soudé. Le deuxième, neuf personnes attendaient devant sa porte. Sept avaient raison. Deux commerciaux sont partis, faute de pouvoir expliquer leur chiffre. «Moi non plus, je n'y arrivais pas», reconnaît-elle.

% 38.000 euros | Coût des corrections | par an, sur une masse salariale de 8,1 millions

Un an plus tard, les départs ont diminué de moitié. La liste est toujours là. Seuls les candidats la lisent encore.
`,
  },
];
