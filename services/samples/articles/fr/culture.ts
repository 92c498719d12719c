/*
 * Holds the French culture articles as a constant array that other modules import and read. The
 * bodies are mostly bare paragraphs, with no "@" lines and no references to other ids, so an entry
 * can be edited without following links from its text. The interview is the exception in form: it
 * marks its questions in bold, puts the answers in guillemets and sets one quotation on a ">"
 * line. Each object is checked against Story when the code is compiled, and the array carries no
 * logic of its own.
 */
import type { Story } from "../../story.ts";

/**
 * Ids run upwards from 20601, and the hours values rise with them, from 7 to 147. The interview,
 * 20603, sets type to "interview" and separately carries the visible label "Entretien" in over;
 * neither is derived from the other here, so a new interview needs both written out. Its quotation
 * line has the form text, name, role, split by pipes. Sums in the prose are typed, not computed:
 * in 20604, 24.000 plus 9.000 less 31.000 leaves the stated 2.000, so changing one amount means
 * correcting the remainder.
 */
export const culture: Story[] = [
  {
    id: 20601,
    section: "culture",
    hours: 7,
    by: ["helene"],
    picture: "stage | La grande salle du Théâtre du Sillon après les travaux.",
    title: "Le Théâtre du Sillon rouvre par un silence",
    intro:
      "Quatre ans de travaux, 61 millions d'euros et, pour commencer, un concert de huit minutes sans une seule note.",
    text: `
L'acoustique de l'ancienne salle était célèbre, pour de mauvaises raisons. Au treizième rang, on entendait les cors deux fois et la soprano jamais. Le plafond compte désormais 4.200 lattes de chêne, toutes orientées différemment.

Pour le prouver, l'orchestre s'assied et ne joue pas. Huit minutes. «Vous entendrez votre voisin cligner des yeux», promet le directeur artistique, Lambert Quoilin.

Suivra une symphonie, plus classique. Il reste des places au treizième rang.
`,
  },
  {
    id: 20602,
    section: "culture",
    hours: 42,
    by: ["helene"],
    picture: "gallery | La toile a passé trente ans au-dessus d'un radiateur.",
    title: "Achetée 15 euros, estimée 400.000",
    intro:
      "L'acheteuse veut partager avec le magasin de seconde main. Le magasin cherche surtout qui l'a déposée.",
    text: `
Entre un grille-pain et une assiette à moulin pendait une petite marine. Catherine Hômès aimait le cadre. Elle a payé 15 euros.

Dessous, l'étiquette d'une galerie ostendaise fermée en 1912. La maison de ventes Vautrin y a reconnu la main d'Alida Merckx, dont on ne connaissait que neuf toiles. Voici la dixième.

La moitié du produit ira au magasin. Onze anciens propriétaires se sont déjà fait connaître.
`,
  },
  {
    id: 20603,
    section: "culture",
    hours: 71,
    by: ["helene"],
    picture: "man | Bastien Godart garde tous ses tickets de caisse.",
    title: "«Un roman, c'est la comptabilité de ce qui n'est pas arrivé»",
    over: "Entretien",
    intro:
      "Expert-comptable pendant dix-neuf ans, Bastien Godart signe le premier roman le plus inattendu de la saison.",
    type: "interview",
    text: `
**Votre héros falsifie des comptes par amour. Cela arrive souvent?**

«Plus souvent que par appât du gain. Qui vole pour soi commet des erreurs. Qui le fait pour un autre travaille proprement.»

**Vous avez écrit entre janvier et mars, en pleine période fiscale.**

«L'esprit est affûté. En juillet, je n'écris que des cartes postales.»

> Un bilan tombe toujours juste. C'est bien ce qu'il a de suspect. | Bastien Godart | romancier

**On en tire un film.**

«On m'a demandé une poursuite. J'ai proposé un contrôle de TVA.»
`,
  },
  {
    id: 20604,
    section: "culture",
    hours: 147,
    by: ["helene"],
    picture: "skyline | On y joue sur les toits, dans les ascenseurs et une fois dans un silo.",
    title: "Pourquoi le plus petit festival du pays est toujours bénéficiaire",
    intro:
      "Trois cents billets, aucun VIP et des artistes qui dorment chez les voisins. Le surplus sert à acheter des cirés.",
    text: `
Gouttière se tient depuis onze ans sur les toits plats de Liège. Jamais le même, et l'adresse n'est connue que le jour venu.

Le budget tient sur une feuille: 24.000 euros de billets, 9.000 de soupe, 31.000 de frais. Restent 2.000 euros, convertis en cirés que le public oublie de rendre.

De grands festivals sont venus demander la recette. «Moins de monde», a répondu la fondatrice, Babette Lorquet. Ils ne sont pas restés.
`,
  },
];
