/*
 * Provides the French personal finance articles as a constant array, one object for each story and
 * no behaviour attached. The fields beside the body carry what is needed to list a story, while
 * the body mixes paragraphs with headings, bullet lists, "%" figure lines and a reference to a
 * story outside this array. Flags and extras are set story by story, so their absence is
 * meaningful: an entry without locked or badge simply leaves the property undefined. Much of the
 * content is arithmetic written as prose, and nothing recalculates it when a figure is edited.
 */
import type { Story } from "../../story.ts";

/**
 * The last entry has hours 29 after one with 162, so array position says nothing about hours. In
 * 20701 the figures depend on each other: with new rates just under 2,9%, a loan at 3,9% is a full
 * point above and clears the 0,8 threshold, while one at 3,4% is only about half a point above and
 * does not. On 200.000, 0,8 point is roughly 1.600 a year, so costs of 4.700 take about three
 * years to recover. The twenty lessons in 20705 carry typed numbers in bold; inserting one means
 * renumbering those after it and changing "Vingt" in the title and caption.
 */
export const finance: Story[] = [
  {
    id: 20701,
    section: "finance",
    hours: 6,
    by: ["lucas"],
    picture: "home | Le taux fixe est aujourd'hui moins cher que le variable.",
    title: "Renégocier son crédit redevient payant, mais pas pour tout le monde",
    intro:
      "Les taux hypothécaires sont passés sous les 2,9%. Qui a emprunté en 2023 peut gagner des milliers d'euros. Qui a signé en 2024 risque d'en perdre.",
    badge: { label: "Faites le calcul", color: "#2B4C7E" },
    locked: true,
    tags: ["logement: Logement", "credit: Crédit"],
    text: `
Un nouveau crédit ne coûte pas que des intérêts. Il y a trois mois d'indemnité, un notaire, un expert et un banquier soudain charmant. Comptez 4.700 euros pour un solde de 200.000.

Pour les récupérer, le nouveau taux doit être inférieur d'au moins 0,8 point. À 3,9%, foncez. À 3,4%, ne touchez à rien.

% 0,8 point | La règle de base | en dessous, laissez votre crédit tranquille

## D'abord téléphoner

Quatre banques sur dix baissent le taux d'un client existant qui présente une offre concurrente. Les frais: 300 euros au lieu de 4.700.

- Demandez une proposition écrite
- Joignez une seule autre offre
- Visez le jeudi, jour du comité de crédit

«Les clients croient demander une faveur», sourit la courtière Inge Wellens. «Pour la banque, c'est simplement moins cher que de les perdre.»
`,
  },
  {
    id: 20702,
    section: "finance",
    hours: 23,
    by: ["lucas"],
    picture: "money | Un ménage sur trois n'a pas un mois de salaire de côté.",
    title: "Combien laisser sur son livret? Moins que vous ne pensez",
    intro:
      "Six mois de salaire, dit la règle. Trois choses qui peuvent casser, répond une coach. Elle tombe plus juste.",
    text: `
Six mois de revenus, c'est trop pour une fonctionnaire, trop peu pour un indépendant et un pari pour qui habite une vieille maison.

La coach budgétaire Mira Verstreken fait l'inverse. Notez ce qui peut lâcher cette année: la chaudière, la voiture, une dent. Additionnez les trois plus chères. Pour un ménage moyen, cela fait 11.000 euros.

Le reste peut travailler. Sur un compte à terme d'un an, 10.000 euros en rapportent 215, impôt déduit.

@story 20405 | Un économiste n'est pas d'accord: «L'épargnant n'est pas un lâche»
`,
  },
  {
    id: 20703,
    section: "finance",
    hours: 92,
    by: ["lucas"],
    picture: "road | Une voiture est une donation, une enveloppe non.",
    title: "Donner à Noël: ce qui passe sous le sapin et ce qui n'y passe pas",
    intro: "Une enveloppe n'est pas une donation, une voiture si. Et une pièce d'or?",
    text: `
Le fisc connaît le «cadeau d'usage»: un geste proportionné à l'occasion et à votre fortune. Pour une grand-mère, ce sera 50 euros. Pour une autre, 5.000. Personne ne paie rien.

Au-delà, deux chemins. Le notaire: un peu plus de 3%, et l'affaire est classée. Le virement: rien du tout, à condition de vivre encore cinq ans.

Quant à la pièce d'or, vous pouvez la glisser dans une main. Mais écrivez un mot, daté. Sans date, les cinq ans ne commencent jamais.
`,
  },
  {
    id: 20704,
    section: "finance",
    hours: 162,
    by: ["lucas"],
    picture: "villa | Les après-midi de grand soleil, le courant est parfois gratuit.",
    title: "Vivre un an au rythme du prix de l'électricité",
    intro:
      "Trois ménages ont testé le contrat dynamique. L'un a gagné 410 euros, l'autre y a laissé sa patience.",
    locked: true,
    text: `
Le prix change toutes les heures. Pendant 64 après-midi, il est tombé à zéro. Pendant 19 soirées d'hiver, cuire un gratin coûtait le prix d'une pizza.

La famille Maes, voiture électrique et boiler à minuterie, a économisé 410 euros. La famille Ouali, sans voiture, 35. Lars, étudiant, en a perdu 20, «mais mon linge était sec le dimanche».

% 64 | Après-midi de courant gratuit | contre 41 l'an dernier

La leçon n'est pas que l'attention paie. C'est que celui qui possède un gros appareil capable d'attendre gagne à tous les coups.
`,
  },
  {
    id: 20705,
    section: "finance",
    hours: 29,
    by: ["lucas"],
    picture: "money | Vingt leçons, dont trois chères.",
    title: "Vingt choses apprises cette année sur l'argent",
    intro: "Pendant douze mois, nous avons répondu à vos questions. Voici ce qui est resté.",
    text: `
**1.** Un mot de passe noté sur un papier rangé dans le frigo est rarement volé. On s'en moque souvent.

**2.** Une remise de 50% sur un objet inutile reste une dépense de 50%.

**3.** C'est le vendredi, entre quinze et seize heures, que les banques répondent le plus vite.

**4.** L'assurance la plus chère est la deuxième pour le même risque. Un ménage sur six en possède une.

**5.** L'or ne rapporte pas d'intérêt. On l'oublie, parce qu'il brille.

**6.** Un fonds indiciel est ennuyeux. C'est justement ce que l'on achète.

**7.** Comparer son contrat d'énergie rapporte 190 euros de l'heure. Cela prend une heure.

**8.** Un testament coûte moins cher qu'une dispute.

**9.** Les enfants épargnent quand ils voient pourquoi. Un bocal vaut mieux qu'une application.

**10.** La moitié des abonnements débutent en janvier. L'autre moitié se regrettent en janvier.

**11.** Ne demandez jamais à un vendeur si c'est le bon moment.

**12.** Une résidence secondaire est une résidence avec deux toits à réparer.

**13.** Un dividende n'est pas un cadeau. Il sort de votre autre poche.

**14.** Qui consulte ses placements chaque jour voit une perte dans 47% des cas. Une fois par an, dans 24%.

**15.** La voiture la moins chère est celle de l'an dernier, jusqu'à ce qu'elle ait dix ans.

**16.** La pension ne commence pas à 67 ans. Elle commence le jour où l'on se dit: plus tard.

**17.** Le premier rendez-vous chez le notaire est gratuit. Presque personne ne le sait.

**18.** On peut prêter à sa famille, à condition de l'avoir déjà donné dans sa tête.

**19.** La crypto est apparue dans 311 questions. La réponse fut 311 fois: combien pouvez-vous perdre?

**20.** La meilleure décision financière de nos lecteurs, selon eux: un conjoint qui emporte aussi ses tartines.
`,
  },
];
