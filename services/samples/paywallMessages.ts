import type { Brand } from "../context.ts";

const messages = {
  vanta: {
    usual: {
      headerText: "Dit artikel is voor abonnees",
      title: "Lees verder met Vanta",
      advantageList: [
        "Alle artikels, analyses en koersen",
        "De digitale krant, elke avond vanaf 22 uur",
        "Mirelo, elk weekend",
      ],
      ctaText: "Kies uw abonnement",
      stopText: "U kunt elke maand opzeggen",
    },
    winter: {
      headerText: "Winteractie",
      title: "Drie maanden Vanta voor 15 euro",
      advantageList: ["Alle artikels, analyses en koersen", "Daarna 24 euro per maand"],
      ctaText: "Profiteer van de actie",
      stopText: "Nog tot 31 januari. U kunt elke maand opzeggen",
    },
    welcome: {
      headerText: "Welkom bij Vanta",
      title: "De eerste maand betaalt u niets",
      advantageList: ["Alle artikels, analyses en koersen", "Daarna 24 euro per maand"],
      ctaText: "Begin nu",
      stopText: "U kunt elke maand opzeggen",
    },
  },
  lumeo: {
    usual: {
      headerText: "Cet article est réservé aux abonnés",
      title: "Lisez la suite avec Lumeo",
      advantageList: [
        "Tous les articles, analyses et cours",
        "Le journal numérique, chaque soir dès 22 heures",
        "Mirelo, chaque week-end",
      ],
      ctaText: "Choisir mon abonnement",
      stopText: "Résiliable chaque mois",
    },
    winter: {
      headerText: "Offre d’hiver",
      title: "Trois mois de Lumeo pour 15 euros",
      advantageList: ["Tous les articles, analyses et cours", "Ensuite 24 euros par mois"],
      ctaText: "Profiter de l’offre",
      stopText: "Jusqu’au 31 janvier. Résiliable chaque mois",
    },
    welcome: {
      headerText: "Bienvenue chez Lumeo",
      title: "Le premier mois est gratuit",
      advantageList: ["Tous les articles, analyses et cours", "Ensuite 24 euros par mois"],
      ctaText: "Commencer",
      stopText: "Résiliable chaque mois",
    },
  },
};

export function paywallMessage(brand: Brand, variation: string) {
  const { usual, winter, welcome } = messages[brand];
  if (variation === "winter") return winter;
  return variation === "welcome" ? welcome : usual;
}
