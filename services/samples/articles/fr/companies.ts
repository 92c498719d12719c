import type { Story } from "../../story.ts";

export const companies: Story[] = [
  {
    id: 20201,
    section: "companies",
    hours: 2,
    updated: 1,
    by: ["basile"],
    picture: "harbour | Les entrepôts convoités, au bord du canal Albert. | Hanne Priem",
    title: "Stavoort met 900 millions sur la table pour des entrepôts liégeois",
    mobile: {
      title: "Stavoort offre 900 millions à Liège",
      intro: "L'immobilière veut devenir, d'un trait de plume, le premier bailleur du port.",
    },
    over: "Rachat",
    intro:
      "L'immobilière cotée veut devenir d'un seul trait de plume le premier bailleur du port intérieur. La famille vendeuse a jusqu'à fin janvier pour réfléchir, et un autre prétendant.",
    badge: { label: "Exclusif" },
    tags: ["rachat: Fusions et acquisitions", "immobilier: Immobilier"],
    sources: ["Stavoort", "Chambre du port de Liège"],
    readMore: true,
    text: `
Dimanche, peu après 22 heures, les administrateurs de l'entreprise familiale Jacquemotte Logistique {JACQ} ont reçu un courriel et une annexe de quatre pages. Le prix: 900 millions d'euros, comptant, pour 38 entrepôts et le sol qui les porte. L'expéditeur: Stavoort {STAV}, encore locataire de deux d'entre eux l'an dernier.

Il a fallu une demi-heure à la Bourse pour se faire une opinion. L'action a ouvert en baisse de 3% et fini en hausse de 2.

## De l'eau sous les murs

Ce que Stavoort achète, ce n'est pas du béton. Onze entrepôts bordent une eau profonde, et plus aucun permis de quai n'a été délivré depuis six ans. «C'est la dernière grande parcelle qui sera jamais à vendre», glisse un proche du dossier.

@image harbour | Onze bâtiments donnent sur une eau assez profonde pour les barges de 9.000 tonnes. | Hanne Priem | 16/9

Le prix équivaut à 24 années de loyer. C'est beaucoup: ailleurs dans le pays, on s'échange des biens comparables entre 17 et 19.

% 24 x | Prix rapporté au loyer annuel | la norme se situe autour de 18

## Le cousin de Rotterdam

Un fonds de pension néerlandais avait déjà déposé une offre en novembre. Plus basse, mais sans condition de financement. La famille, six cousins et une cousine, est partagée.

> Mon grand-père a payé cette terre avec de l'argent emprunté et un cheval. On ne la cède pas pour une virgule bien placée. | Lise Jacquemotte | administratrice

Stavoort compte financer la moitié du rachat par de nouvelles actions. Son principal actionnaire, Zennevelt {ZENN}, a promis de suivre.

@related 20202 20104

Restera l'avis de l'autorité de la concurrence. Ensemble, les deux groupes loueraient 44% des surfaces couvertes du port. Au-delà de 40, l'autorité pose des questions.
`,
  },
  {
    id: 20202,
    section: "companies",
    hours: 6,
    by: ["basile"],
    picture: "factory | La brasserie Oudensteen date de 1911.",
    title: "Oudensteen éteint ses plus vieilles cuves et garde tous ses brasseurs",
    intro:
      "Après 115 ans, le feu s'éteint sous le cuivre. Les 64 brasseurs déménagent dans un hall sans fenêtres, trente kilomètres plus loin.",
    text: `
Les cuves datent de 1911, les vannes de 1934 et le maître brasseur de 1965. Tous trois prendront leur pension en juin. Oudensteen {OUDS} transfère la production de sa triple vers son nouveau site de Lokeren.

«Chaque litre sorti de l'ancienne salle nous coûte onze cents de plus», explique le patron, Bart Leys. «Pendant dix ans, nous avons appelé cela du romantisme.»

Les syndicats gardent leur calme: aucun licenciement, et le trajet compte comme temps de travail pendant deux ans. Quant au bâtiment, classé depuis 1998, la ville y verrait bien un hôtel. La brasserie aussi, à condition de fournir le bar.

@location Brasserie Oudensteen | Kapelstraat 14 | Termonde | Belgique | 51.0281 | 4.1012

Deux cents habitués goûteront les deux bières à l'aveugle. Le résultat ne sera pas contraignant.
`,
  },
  {
    id: 20203,
    section: "companies",
    hours: 13,
    by: ["yasmine", "basile"],
    picture: "woman | Marijke Tanghe, directrice financière de Silvenne.",
    title: "«Nous ne construisons pas une usine, nous achetons du temps»",
    over: "Entretien",
    intro:
      "La directrice financière de Silvenne, Marijke Tanghe, raconte un investissement de 2,3 milliards, une semaine de panique et la chance d'avoir un concurrent lent.",
    type: "interview",
    locked: true,
    readMore: true,
    text: `
**Vous dépensez 2,3 milliards pour une usine qui ouvrira en 2029. Vous dormez encore?**

«Mieux que pendant les deux années où nous n'avons rien décidé. Dans notre métier, une usine n'est pas un bâtiment, c'est une avance. Qui commence aujourd'hui livre en 2029. Qui commence l'an prochain livre en 2031: les machines seront toutes vendues.»

**Votre dette double.**

«Elle passe de presque rien à pas grand-chose. Deux fois notre bénéfice annuel. Je connais des ménages qui empruntent huit ans de salaire pour une cuisine avec une maison autour.»

> La décision la plus chère de ma carrière, c'est celle que nous avons reportée de neuf mois. | Marijke Tanghe

## La semaine de la pompe

**En mars, tout s'est arrêté pendant six jours.**

«À cause d'une pompe à 4.000 euros. Le fournisseur avait fait faillite, la pièce de réserve était en mer. Nous en avons finalement racheté une à un musée. Ce n'est pas une plaisanterie. Depuis, nous avons tout en double, et les pompes en cinq exemplaires.»

% 6 jours | Arrêt de production en mars | coût: 31 millions d'euros

@story 20101 | À lire aussi: la réaction de la Bourse aux chiffres de Silvenne

**Qu'attendez-vous du gouvernement?**

«Du courant. Ni subside, ni ruban. Il nous faut 90 mégawatts, on nous en promet 60. Le reste est un formulaire.»

@related 20101 20803
`,
  },
  {
    id: 20204,
    section: "companies",
    hours: 33,
    by: ["basile"],
    picture: "food | Les épinards passent du champ au congélateur en trois heures.",
    title: "Des épinards belges en orbite",
    intro:
      "Duinhof livre 400 kilos de légumes lyophilisés pour un vol de neuf mois. La marge est délicieuse, le volume un peu moins.",
    text: `
Ce n'est pas le plus gros contrat de l'année: 400 kilos d'épinards, de petits pois et de poireaux, en sachets de 60 grammes. Mais chez Duinhof {DUIN}, le bon de commande est encadré à la cantine.

«Nous avons cherché pendant deux ans la réponse à une seule question: est-ce bon quand on ne sent rien?», raconte la responsable du développement, Tineke Bossuyt. En apesanteur, le nez est bouché en permanence. La réponse était la muscade. Beaucoup de muscade.

La commande rapporte 525 euros le kilo. Au supermarché, c'est 2,10.
`,
  },
  {
    id: 20205,
    section: "companies",
    hours: 57,
    by: ["damien"],
    picture: "train | Une rame de Tramonto sur la voie d'essai.",
    title: "Quatre-vingts trains en retard, quarante de plus commandés",
    intro:
      "Le client est furieux, réclame une amende, puis signe à nouveau. Il faut dire qu'il n'y a personne d'autre.",
    text: `
Quatorze mois de retard, 62 millions d'amende et une lettre cinglante. Puis une commande de 40 rames supplémentaires, pour 510 millions. Voilà ce qui arrive quand un marché compte trois fournisseurs, dont deux affichent complet.

Tramonto {TRMO} accuse les portes. Le fabricant du mécanisme a fait faillite, et un train sans portes n'est pas homologué.

> Nous avions les trains. Nous avions les rails. Et 1.280 trous sur les côtés. | Paolo Verhaegen | patron de Tramonto

Le nouveau contrat contient une clause inédite: par mois de retard, le constructeur prête un train. Un vieux, certes.
`,
  },
  {
    id: 20206,
    section: "companies",
    hours: 100,
    by: ["basile"],
    picture: "shop | Lindeval a ouvert onze magasins de quartier cette année.",
    title: "Lindeval débranche ses caisses automatiques",
    intro:
      "La chaîne a calculé ce que coûtent vraiment ces machines. La réponse se cachait au rayon viande.",
    text: `
Il y a quatre ans, elles étaient l'avenir. Le mois prochain, elles seront aux enchères. Lindeval {LNDV} retire les caisses automatiques de 93 de ses 190 magasins.

Il y a le vol, bien sûr: 2,4% du chiffre d'affaires s'évapore là où l'on scanne soi-même, contre 0,9% ailleurs. Pour le steak, c'est 7%. Mais il y a aussi ce que l'on n'achète plus: le chewing-gum, le magazine, le billet à gratter.

@tweet 1790221

La chaîne engage 310 caissières et caissiers. Ils auront une chaise, ce que les syndicats qualifient de «percée historique».
`,
  },
];
