import type { Brand } from "../context.ts";

interface Words {
  /** The advertiser's slogan, in two short lines. */
  claim: readonly [string, string];
  action: string;
  /** The headline of the advertiser's sponsored article. */
  story: string;
  /** The text of the web page that opens when a reader presses this advertiser's ad. */
  page: string;
}

export interface Advertiser {
  /** The advertiser's identifier in URLs. */
  id: string;
  name: string;
  /** The ad's background, text and accent colours. */
  colors: readonly [ground: string, ink: string, accent: string];
  /** The subject of the sample picture that is generated for the advertiser's sponsored article. */
  theme: string;
  words: Record<Brand, Words>;
}

/** The fictional companies that advertise in the sample newspaper. */
export const advertisers: readonly Advertiser[] = [
  {
    id: "veldhaeve",
    name: "Veldhaeve",
    colors: ["#16423a", "#f6eedb", "#dfb768"],
    theme: "villa",
    words: {
      vanta: {
        claim: ["Vermogen groeit", "in stilte."],
        action: "Maak een afspraak",
        story: "Het familiebedrijf doorgeven zonder ruzie: zo begint u eraan",
        page: "Onze private bankers komen bij u langs, met een plan voor de volgende generatie.",
      },
      lumeo: {
        claim: ["Le patrimoine", "aime le calme."],
        action: "Prendre rendez-vous",
        story: "Transmettre l’entreprise familiale sans dispute: par où commencer",
        page: "Nos banquiers privés viennent chez vous, avec un plan pour la génération suivante.",
      },
    },
  },
  {
    id: "voltessa",
    name: "Voltessa",
    colors: ["#2a2457", "#ffffff", "#ffc24a"],
    theme: "home",
    words: {
      vanta: {
        claim: ["De zon schijnt", "ook na zessen."],
        action: "Bereken uw winst",
        story: "Wat brengt een thuisbatterij op? Drie gezinnen tellen mee",
        page: "Een thuisbatterij bewaart de stroom van de middag voor de avond. Geplaatst in één dag.",
      },
      lumeo: {
        claim: ["Du soleil,", "même le soir."],
        action: "Calculer mon gain",
        story: "Que rapporte une batterie domestique? Trois familles font le compte",
        page: "Une batterie garde le courant de midi pour la soirée. Installée en un jour.",
      },
    },
  },
  {
    id: "palmeville",
    name: "Palmeville",
    colors: ["#0d6c7c", "#ffffff", "#ffb48a"],
    theme: "beach",
    words: {
      vanta: {
        claim: ["Drie nachten", "niets moeten."],
        action: "Kies uw kamer",
        story: "De kust buiten het seizoen: vijf wandelingen met de wind in de rug",
        page: "Kamers met zicht op zee, ontbijt tot elf uur. Op weekdagen blijft u de derde nacht gratis.",
      },
      lumeo: {
        claim: ["Trois nuits", "sans agenda."],
        action: "Choisir ma chambre",
        story: "La côte hors saison: cinq promenades, le vent dans le dos",
        page: "Chambres avec vue sur mer, petit déjeuner jusqu’à onze heures. En semaine, la troisième nuit est offerte.",
      },
    },
  },
  {
    id: "caromonde",
    name: "Caromonde",
    colors: ["#a8412f", "#fff6ec", "#ffd08a"],
    theme: "office",
    words: {
      vanta: {
        claim: ["Regen hoort", "bij ondernemen."],
        action: "Vergelijk de polissen",
        story: "Eén cyberaanval, elf dagen stil: wat een drukker eruit leerde",
        page: "Eén polis voor gebouw, wagens en gegevens. Wie belt, krijgt een mens.",
      },
      lumeo: {
        claim: ["La pluie fait", "partie du métier."],
        action: "Comparer les polices",
        story: "Une cyberattaque, onze jours d’arrêt: les leçons d’un imprimeur",
        page: "Une seule police pour le bâtiment, les véhicules et les données. Quand vous appelez, quelqu’un répond.",
      },
    },
  },
  {
    id: "novarca",
    name: "Novarca",
    colors: ["#1c4fa0", "#ffffff", "#8fe3d0"],
    theme: "meeting",
    words: {
      vanta: {
        claim: ["De boekhouding?", "Die is al klaar."],
        action: "Probeer een maand",
        story: "Minder papier, sneller betaald: vier kmo’s over hun eerste e-facturen",
        page: "Novarca leest uw facturen en boekt ze zelf. De eerste maand is gratis.",
      },
      lumeo: {
        claim: ["La compta?", "Déjà terminée."],
        action: "Essayer un mois",
        story: "Moins de papier, payées plus vite: quatre PME et la facture électronique",
        page: "Novarca lit vos factures et les enregistre. Le premier mois est gratuit.",
      },
    },
  },
];
