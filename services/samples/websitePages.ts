/*
 * Stores the title, text and optional picture of the website pages for each brand and finds them
 * by path. The two tables are independent: paths are in the brand's language, and a page such as
 * "cartoons/ostrel" exists for one brand only. Some keys have to agree with other sample data. The
 * pages "partner/819" and "partner/869" are the targets of the links that videos.ts builds for
 * sponsored videos, and "solvo/sparen-en-beleggen" and "triveo/epargner-et-investir" join the
 * sectionUrl and nodeUrl of the finance section. Renaming such a key on one side alone would break
 * that match.
 */
import type { Brand } from "../context.ts";

/**
 * The picture is either a bare name such as "beach" or a name with a number, such as "canal/12".
 * For a page without one, the third element is undefined, so code that unpacks the tuple must
 * allow for that.
 */
type Page = readonly [title: string, text: string, picture?: string];

/** The website pages that the app opens, keyed by path. */
const pages: Record<Brand, Record<string, Page>> = {
  vanta: {
    subscribe: [
      "Kies uw abonnement",
      "Vanta Digitaal kost 24 euro per maand: alle artikels, alle koersen en de krant van morgen, vanavond al. Vanta Compleet brengt daar op zaterdag papier bij, voor 38 euro per maand.",
    ],
    login: ["Inloggen", "U bent ingelogd zodra u dat in de app bent."],
    contact: ["Contact", "Bel ons op werkdagen van 8 tot 17 uur, of op zaterdag van 8 tot 12 uur."],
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
    "solvo/sparen-en-beleggen": [
      "Sparen en beleggen",
      "Wat brengt uw spaarboekje op, en wat laat u liggen? Rekenmodules en stap-voor-stapgidsen.",
    ],
    "solvo/belastingen": [
      "Belastingen",
      "Alles voor uw aangifte: codes, aftrekposten en de data die u niet mag missen.",
    ],
    "solvo/wonen": [
      "Wonen",
      "Kopen, lenen, verbouwen of verhuren: de cijfers achter uw grootste aankoop.",
    ],
    "solvo/pensioen": ["Pensioen", "Hoeveel krijgt u later, en hoe vult u dat aan?"],
    "munavo/sparen-en-beleggen": ["Sparen en beleggen", "Testomgeving van de geldgidsen."],
    "munavo/belastingen": ["Belastingen", "Testomgeving van de geldgidsen."],
    "munavo/wonen": ["Wonen", "Testomgeving van de geldgidsen."],
    "munavo/pensioen": ["Pensioen", "Testomgeving van de geldgidsen."],
    "markten/financiele-berichten": [
      "Financiële berichten",
      "Resultaten, overnames en kapitaalverhogingen, zoals de bedrijven ze zelf melden.",
    ],
    "markten/vexaro": ["Vexaro", "Vergelijk fondsen volgens rendement, risico en kosten."],
    "markten/fondsen-in-de-kijker": [
      "Fondsen in de kijker",
      "Beheerders leggen uit waarin hun fonds belegt, en waarom.",
    ],
    "markten/jaarverslagen": [
      "Jaarverslagen",
      "Vraag gratis het jaarverslag van een beursgenoteerd bedrijf aan.",
    ],
    "markten/soravi": ["Soravi", "Hoe gezond is een bedrijf? Lees het in zijn risicorapport."],
    borsino: [
      "Borsino",
      "Beleg met speelgeld tegen andere lezers. De nieuwe ronde start op 1 februari.",
    ],
    gebruiksvoorwaarden: ["Gebruiksvoorwaarden", "Wat u met onze artikels mag doen, en wat niet."],
    privacy: ["Privacybeleid", "Welke gegevens we bijhouden, waarom, en hoelang."],
    cookies: [
      "Cookiebeleid",
      "Welke cookies we plaatsen. Uw keuze wijzigt u in de app onder Privacy.",
    ],
    puzzels: ["Puzzels", "Elke dag een kruiswoordraadsel, een sudoku en een cijferladder."],
    cartoons: ["Cartoons", "De tekening van vandaag, van Brannik.", "stage/77"],
    "cartoons/brannik": ["Cartoons van Brannik", "De week in één tekening.", "stage/77"],
    "cartoons/ostrel": [
      "Cartoons van Ostrel",
      "Beurs en bestuurskamer, met een scherpe pen.",
      "meeting/78",
    ],
    newsletters: [
      "Wat doet uw geld?",
      "Elke zaterdag één vraag over sparen, beleggen of lenen. U schrijft zich in onder Mijn nieuwsbrieven, in het menu van de app.",
    ],
    "e-paper/mirelo": ["Mirelo op papier", "Het magazine van deze week leest u in de app."],
    "mirelo/quiz": [
      "De grote eindejaarsquiz",
      "Vraag 1 van 20: welke stad at dit jaar de meeste kroketten? Het antwoord staat zaterdag in Mirelo.",
    ],
    "mirelo/haltes": [
      "De mooiste haltes",
      "De Haan om de villa's, Raversijde om de zee, De Panne om de duinen. En Oostende omdat u er toch overstapt.",
      "beach",
    ],
    "mirelo/route": [
      "De route",
      "Van het station naar de tafel: 4 kilometer langs het water, met twee bruggen.",
      "canal/12",
    ],
    "partner/819": [
      "De bedrijfswagen van 2030",
      "Onze partner toont hoe een wagenpark zonder uitlaat rijdt.",
      "car/819",
    ],
    "store/android": ["Vanta voor Android", "Werk de app bij naar de nieuwste versie."],
  },
  lumeo: {
    subscribe: [
      "Choisissez votre abonnement",
      "Lumeo Numérique coûte 24 euros par mois: tous les articles, tous les cours et le journal de demain, dès ce soir. Lumeo Complet y ajoute le papier du samedi, pour 38 euros par mois.",
    ],
    login: ["Se connecter", "Vous êtes connecté ici dès que vous l’êtes dans l’application."],
    contact: [
      "Contact",
      "Appelez-nous en semaine de 8 à 17 heures, ou le samedi de 8 à 12 heures.",
    ],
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
    "triveo/epargner-et-investir": [
      "Épargner et investir",
      "Que rapporte votre livret, et que laissez-vous filer? Calculateurs et guides pas à pas.",
    ],
    "triveo/impots": [
      "Impôts",
      "Tout pour votre déclaration: codes, déductions et dates à ne pas manquer.",
    ],
    "triveo/logement": [
      "Logement",
      "Acheter, emprunter, rénover ou louer: les chiffres de votre plus gros achat.",
    ],
    "triveo/pension": ["Pension", "Combien toucherez-vous plus tard, et comment compléter?"],
    "marches/avis-financiers": [
      "Avis financiers",
      "Résultats, acquisitions et augmentations de capital, tels que les sociétés les annoncent.",
    ],
    "marches/vexaro": ["Vexaro", "Comparez les fonds selon le rendement, le risque et les frais."],
    "marches/fonds-en-vue": [
      "Fonds en vue",
      "Les gestionnaires expliquent où leur fonds investit, et pourquoi.",
    ],
    "marches/rapports-annuels": [
      "Rapports annuels",
      "Demandez gratuitement le rapport annuel d’une société cotée.",
    ],
    "marches/soravi": [
      "Soravi",
      "Une entreprise est-elle en bonne santé? Lisez son rapport de risque.",
    ],
    cotaro: [
      "Cotaro",
      "Investissez de l’argent fictif contre d’autres lecteurs. Nouvelle saison le 1er février.",
    ],
    "conditions-d-utilisation": [
      "Conditions d’utilisation",
      "Ce que vous pouvez faire de nos articles, et ce que vous ne pouvez pas.",
    ],
    "vie-privee": [
      "Politique de confidentialité",
      "Quelles données nous gardons, pourquoi et pendant combien de temps.",
    ],
    cookies: [
      "Politique en matière de cookies",
      "Les cookies que nous plaçons. Votre choix se change dans l’application, sous Vie privée.",
    ],
    jeux: ["Jeux", "Chaque jour des mots croisés, un sudoku et une échelle de chiffres."],
    dessins: ["Dessins", "Le dessin du jour, par Velmar.", "stage/77"],
    "dessins/velmar": ["Les dessins de Velmar", "La semaine en un dessin.", "stage/77"],
    newsletters: [
      "Que fait votre argent?",
      "Chaque samedi, une question sur l’épargne, la Bourse ou le crédit. Inscrivez-vous sous Mes newsletters, dans le menu de l’application.",
    ],
    "e-paper/mirelo": ["Mirelo sur papier", "Le magazine de la semaine se lit dans l’application."],
    "mirelo/quiz": [
      "Le grand quiz de fin d’année",
      "Question 1 sur 20: quelle ville a mangé le plus de croquettes cette année? Réponse samedi dans Mirelo.",
    ],
    "mirelo/arrets": [
      "Les plus beaux arrêts",
      "Le Coq pour les villas, Raversijde pour la mer, La Panne pour les dunes. Et Ostende, puisqu’on y change de toute façon.",
      "beach",
    ],
    "mirelo/trajet": [
      "Le trajet",
      "De la gare à la table: 4 kilomètres le long de l’eau, et deux ponts.",
      "canal/12",
    ],
    "partner/869": [
      "La voiture de société en 2030",
      "Notre partenaire montre comment roule une flotte sans pot d’échappement.",
      "car/869",
    ],
    "store/android": ["Lumeo pour Android", "Installez la dernière version de l’application."],
  },
};

/**
 * The path must equal a key exactly, without a leading slash, origin or query string: "help/tools"
 * finds a page, but "/help/tools" does not. Nested paths are flat keys, so a longer path never
 * falls back to its parent, and "mirelo/quiz" exists without a page for "mirelo". A path that only
 * the other brand has, such as "puzzels" for lumeo, gives undefined, and the caller decides what
 * to show then.
 */
export const websitePage = (brand: Brand, path: string): Page | undefined => pages[brand][path];
