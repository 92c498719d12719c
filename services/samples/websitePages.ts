import type { Brand } from "../context.ts";

type Page = readonly [title: string, text: string];

/** Pages of the website that the app opens, by their path. */
const pages: Record<Brand, Record<string, Page>> = {
  vanta: {
    subscribe: [
      "Kies uw abonnement",
      "Vanta Digitaal kost 24 euro per maand: alle artikels, alle koersen en de krant van morgen, vanavond al. Vanta Compleet brengt daar op zaterdag papier bij, voor 38 euro per maand.",
    ],
    login: ["Inloggen", "U bent ingelogd zodra u dat in de app bent."],
    contact: ["Contact", "Bel ons op werkdagen van 8 tot 18 uur, op zaterdag tot 12 uur."],
    feedback: ["Vertel het ons", "Wat werkt goed in de app, en wat niet? Wij lezen alles."],
    "feedback/contact": ["Vertel het ons", "Laat weten wat beter kan, dan bellen we u terug."],
    "help/tools": ["Hulp bij de app", "Zo stelt u uw volglijst, meldingen en tekstgrootte in."],
    "help/technical": [
      "Technische problemen",
      "Sluit de app en open ze opnieuw. Helpt dat niet, wis dan het cachegeheugen onder Instellingen.",
    ],
    "help/subscription": [
      "Hulp bij uw abonnement",
      "Opzeggen, pauzeren of overzetten: dat kan elke dag.",
    ],
    "account/subscription": ["Mijn abonnement", "Hier wijzigt u uw formule of betaalwijze."],
    "account/newsletters": [
      "Mijn nieuwsbrieven",
      "De Ochtend, De Bel en Mirelo: kies wat u wilt krijgen.",
    ],
    "account/profile": ["Mijn gegevens", "Uw naam, e-mailadres en wachtwoord."],
    "account/delivery-address": ["Mijn leveringsadres", "Waar mag de krant in de bus?"],
    "account/delivery-issues": [
      "Geen krant gekregen?",
      "Meld het voor 12 uur, dan ligt ze er morgen bij.",
    ],
    "account/holiday-stop": [
      "Op vakantie",
      "Laat de krant even rusten, of lees ze digitaal verder.",
    ],
    "privacy/delete": [
      "Mijn gegevens wissen",
      "Binnen dertig dagen na uw aanvraag is alles weg, behalve wat we voor de fiscus moeten bewaren.",
    ],
    "store/ios": ["Vanta voor iPhone en iPad", "Werk de app bij naar de nieuwste versie."],
    "store/android": ["Vanta voor Android", "Werk de app bij naar de nieuwste versie."],
  },
  lumeo: {
    subscribe: [
      "Choisissez votre abonnement",
      "Lumeo Numérique coûte 24 euros par mois: tous les articles, tous les cours et le journal de demain, dès ce soir. Lumeo Complet y ajoute le papier du samedi, pour 38 euros par mois.",
    ],
    login: ["Se connecter", "Vous êtes connecté ici dès que vous l’êtes dans l’application."],
    contact: ["Contact", "Appelez-nous en semaine de 8 à 18 heures, le samedi jusqu’à midi."],
    feedback: [
      "Dites-nous tout",
      "Qu’est-ce qui fonctionne bien dans l’application, et moins bien? Nous lisons tout.",
    ],
    "feedback/contact": [
      "Dites-nous tout",
      "Expliquez-nous ce qui peut s’améliorer, nous vous rappelons.",
    ],
    "help/tools": [
      "Aide pour l’application",
      "Réglez votre liste, vos alertes et la taille du texte.",
    ],
    "help/technical": [
      "Problèmes techniques",
      "Fermez l’application et rouvrez-la. Si cela n’aide pas, videz le cache dans les réglages.",
    ],
    "help/subscription": [
      "Aide pour l’abonnement",
      "Résilier, suspendre ou transférer: c’est possible chaque jour.",
    ],
    "account/subscription": [
      "Mon abonnement",
      "Modifiez ici votre formule ou votre mode de paiement.",
    ],
    "account/newsletters": [
      "Mes newsletters",
      "Le Matin, La Cloche et Mirelo: choisissez ce que vous recevez.",
    ],
    "account/profile": ["Mes données", "Votre nom, votre adresse e-mail et votre mot de passe."],
    "account/delivery-address": ["Mon adresse de livraison", "Où déposer le journal?"],
    "account/delivery-issues": ["Pas de journal?", "Signalez-le avant midi, il sera là demain."],
    "account/holiday-stop": [
      "En vacances",
      "Mettez le journal en pause, ou lisez-le en numérique.",
    ],
    "privacy/delete": [
      "Effacer mes données",
      "Trente jours après votre demande, tout a disparu, sauf ce que le fisc nous impose de garder.",
    ],
    "store/ios": ["Lumeo pour iPhone et iPad", "Installez la dernière version de l’application."],
    "store/android": ["Lumeo pour Android", "Installez la dernière version de l’application."],
  },
};

export const websitePage = (brand: Brand, path: string): Page | undefined => pages[brand][path];
