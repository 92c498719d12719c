import type { Brand } from "../context.ts";
import { hoursAgo, type World } from "./world.ts";

interface Programme {
  id: string;
  name: string;
  description: string;
  theme: string;
  premium?: boolean;
  /** A sponsored podcast is made for an advertising partner, and is listed under that partner. */
  sponsored?: boolean;
}

interface Episode {
  id: number;
  programme: string;
  title: string;
  description: string;
  seconds: number;
  hours: number;
  /**
   * Each chapter of a podcast episode is a start time and a name, such as "00:05:30 The interview".
   */
  chapters?: string[];
}

const programmes: Record<Brand, Programme[]> = {
  vanta: [
    {
      id: "ochtend",
      name: "De Openingsbel",
      description: "Elke ochtend in tien minuten wat de markten en de economie vandaag beweegt.",
      theme: "market",
    },
    {
      id: "hoofdzaak",
      name: "Hoofdzaak",
      description:
        "Ondernemers vertellen over de beslissing waar ze 's nachts van wakker lagen. Geen " +
        "succesverhalen met een strik errond, wel het bedrag op de rekening, het telefoontje " +
        "naar de bank en de week waarin alles kantelde. Femke Vandersteen stelt de vragen die " +
        "een raad van bestuur niet durft te stellen, en krijgt verrassend vaak een antwoord.",
      theme: "office",
    },
    {
      id: "spaarpot",
      name: "De Spaarpot",
      description: "Sparen, beleggen en lenen, uitgelegd aan de keukentafel.",
      theme: "home",
      premium: true,
    },
    {
      id: "wetstraat",
      name: "Onder de Koepel",
      description: "Wat er echt werd afgesproken, en door wie.",
      theme: "parliament",
    },
    {
      id: "audio-articles",
      name: "Voorgelezen",
      description: "De mooiste verhalen uit de krant, voorgelezen door een digitale stem.",
      theme: "culture",
    },
    {
      id: "partner",
      name: "Werk in Beweging",
      description: "Over mensen en loopbanen. Gemaakt met een partner.",
      theme: "factory",
      sponsored: true,
    },
  ],
  lumeo: [
    {
      id: "matin",
      name: "Le Coup de cloche",
      description: "Chaque matin, dix minutes pour comprendre ce qui fera bouger les marchés.",
      theme: "market",
    },
    {
      id: "cap",
      name: "Changer de cap",
      description:
        "Des entrepreneurs racontent la décision qui les a empêchés de dormir. Pas de conte de " +
        "fées, mais le solde du compte, le coup de fil à la banque et la semaine où tout a " +
        "basculé. Claire Montfort pose les questions qu'un conseil d'administration n'ose pas " +
        "poser, et obtient étonnamment souvent une réponse.",
      theme: "office",
    },
    {
      id: "tirelire",
      name: "La Tirelire",
      description: "Épargner, investir, emprunter: expliqué autour de la table de la cuisine.",
      theme: "home",
      premium: true,
    },
    {
      id: "coupole",
      name: "Sous la coupole",
      description: "Ce qui s'est vraiment négocié, et avec qui.",
      theme: "parliament",
    },
    {
      id: "audio-articles",
      name: "À voix haute",
      description: "Les plus beaux récits du journal, lus par une voix de synthèse.",
      theme: "culture",
    },
    {
      id: "partner",
      name: "Le travail bouge",
      description: "Des gens et des carrières. Réalisé avec un partenaire.",
      theme: "factory",
      sponsored: true,
    },
  ],
};

const episode = (
  id: number,
  programme: string,
  seconds: number,
  hours: number,
  title: string,
  description: string,
  chapters?: string[],
): Episode => ({ id, programme, seconds, hours, title, description, chapters });

const episodes: Record<Brand, Episode[]> = {
  vanta: [
    episode(
      471,
      "ochtend",
      612,
      5,
      "Chips trekken de beurs uit het slop",
      "En: waarom de rente toch daalt.",
    ),
    episode(
      472,
      "ochtend",
      587,
      29,
      "De dag van de dividenden",
      "Vier bedrijven keren meer uit dan verwacht.",
    ),
    episode(
      473,
      "ochtend",
      634,
      53,
      "Olie onder de zestig",
      "Goed voor de pomp, slecht voor de begroting.",
    ),
    episode(
      474,
      "ochtend",
      598,
      77,
      "Een fusie op zondagavond",
      "Wat Stavoort met Antwerpse loodsen wil.",
    ),
    episode(
      475,
      "hoofdzaak",
      2410,
      32,
      "'Ik had nog elf dagen geld'",
      "Bakker Ine Wuyts redde haar zaak met een deegmachine.",
      ["00:00:00 Het telefoontje", "00:11:20 Naar de bank", "00:27:45 De dag dat de oven stilviel"],
    ),
    episode(
      476,
      "hoofdzaak",
      2288,
      80,
      "Verkopen aan je concurrent",
      "Twee broers, één fabriek en een ruzie van negen jaar.",
    ),
    episode(477, "hoofdzaak", 2502, 150, "De zoon die niet wilde", "Opvolging zonder opvolger."),
    episode(
      478,
      "spaarpot",
      1320,
      20,
      "Hoeveel buffer is genoeg?",
      "Drie, zes of twaalf maanden loon.",
    ),
    episode(
      479,
      "spaarpot",
      1415,
      68,
      "Beleggen voor een kleinkind",
      "Zonder dat de fiscus meefeest.",
    ),
    episode(
      480,
      "spaarpot",
      1288,
      140,
      "Herfinancieren in een kwartier",
      "De rekensom die uw bank liever niet maakt.",
    ),
    episode(
      481,
      "wetstraat",
      1806,
      12,
      "De nacht van de begroting",
      "Wie hield de pen vast om kwart voor vijf?",
    ),
    episode(
      482,
      "wetstraat",
      1744,
      110,
      "Eén handtekening te weinig",
      "Hoe een pensioenakkoord strandde in de lift.",
    ),
    episode(
      483,
      "audio-articles",
      940,
      15,
      "De laatste touwslager van de Rupel",
      "Een verhaal van Bas Verlinden, voorgelezen door een digitale stem.",
    ),
    episode(
      484,
      "audio-articles",
      1012,
      90,
      "Een winter op de vismijn",
      "Een verhaal van Noa Peeraer, voorgelezen door een digitale stem.",
    ),
    episode(
      485,
      "partner",
      1530,
      60,
      "Terug naar de werkvloer",
      "Een directeur draait een week nachtdienst.",
    ),
  ],
  lumeo: [
    episode(
      571,
      "matin",
      609,
      5,
      "Les puces réveillent la Bourse",
      "Et pourquoi les taux baissent quand même.",
    ),
    episode(
      572,
      "matin",
      590,
      29,
      "Le jour des dividendes",
      "Quatre sociétés versent plus que prévu.",
    ),
    episode(
      573,
      "matin",
      631,
      53,
      "Le pétrole sous les soixante",
      "Bon pour la pompe, mauvais pour le budget.",
    ),
    episode(
      574,
      "matin",
      602,
      77,
      "Une fusion un dimanche soir",
      "Ce que Stavoort veut faire à Liège.",
    ),
    episode(
      575,
      "cap",
      2395,
      32,
      "«Il me restait onze jours de trésorerie»",
      "La boulangère Odile Watrin et sa machine à pâte.",
      ["00:00:00 Le coup de fil", "00:11:20 Chez le banquier", "00:27:45 Le four s'arrête"],
    ),
    episode(
      576,
      "cap",
      2301,
      80,
      "Vendre à son concurrent",
      "Deux frères, une usine, neuf ans de brouille.",
    ),
    episode(577, "cap", 2478, 150, "Le fils qui ne voulait pas", "Une succession sans successeur."),
    episode(
      578,
      "tirelire",
      1334,
      20,
      "Quel matelas de sécurité?",
      "Trois, six ou douze mois de salaire.",
    ),
    episode(
      579,
      "tirelire",
      1402,
      68,
      "Investir pour un petit-enfant",
      "Sans inviter le fisc à la fête.",
    ),
    episode(
      580,
      "tirelire",
      1299,
      140,
      "Refinancer en un quart d'heure",
      "Le calcul que votre banque préfère éviter.",
    ),
    episode(
      581,
      "coupole",
      1811,
      12,
      "La nuit du budget",
      "Qui tenait le stylo à cinq heures moins le quart?",
    ),
    episode(
      582,
      "coupole",
      1750,
      110,
      "Une signature de trop peu",
      "Comment un accord a échoué dans l'ascenseur.",
    ),
    episode(
      583,
      "audio-articles",
      955,
      15,
      "Le dernier cordier de la Meuse",
      "Un récit d'Oscar Thirifay, lu par une voix de synthèse.",
    ),
    episode(
      584,
      "audio-articles",
      1020,
      90,
      "Un hiver à la criée",
      "Un récit de Zélie Hanquart, lu par une voix de synthèse.",
    ),
    episode(
      585,
      "partner",
      1541,
      60,
      "Retour à l'atelier",
      "Un directeur passe une semaine de nuit.",
    ),
  ],
};

/** Returns the newspaper's own podcasts, or the sponsored ones. */
export function playlists(world: World, sponsored = false) {
  return programmes[world.brand]
    .filter((programme) => (programme.sponsored ?? false) === sponsored)
    .map((programme) => playlist(world, programme));
}

/** Returns the podcast episodes, newest first. `programme` limits them to one podcast. */
export function clips(world: World, programme?: string) {
  return episodes[world.brand]
    .filter((each) => !programme || each.programme === programme)
    .sort((first, second) => first.hours - second.hours)
    .map((each) => wireClip(world, each));
}

export function embeddedClip(world: World, id: number) {
  const found = episodes[world.brand].find((each) => each.id === id);
  if (!found) throw new Error(`No episode ${id} at ${world.brand}`);
  return wireClip(world, found);
}

export const secondsOfEpisode = (brand: Brand, id: number) =>
  episodes[brand].find((each) => each.id === id)?.seconds;

function playlist({ brand, origin }: World, programme: Programme) {
  const { id, name, description, theme, premium = false, sponsored = false } = programme;
  const page = (platform: string) => `${origin}/website/podcast/${id}?on=${platform}`;
  return {
    id,
    title: name,
    description,
    artworkUrl: `${origin}/images/${theme}/${id.length * 37}?v=1`,
    sponsored,
    directoryLinks: {
      applePodcasts: page("apple"),
      spotify: page("spotify"),
      rssFeed: page("rss"),
    },
    customFieldData: { premium, hideinoverviews: false },
    program: { id, name, urn: `urn:program:${brand}-${id}` },
  };
}

function wireClip(
  world: World,
  { id, programme, title, description, seconds, hours, chapters }: Episode,
) {
  const { brand, origin } = world;
  const programmeOf = programmes[brand].find((each) => each.id === programme)!;
  const siblings = episodes[brand].filter((each) => each.programme === programme);
  return {
    id: String(id),
    urn: `urn:clip:${id}`,
    audioUrl: `${origin}/media/audio/${id}.wav`,
    title,
    description,
    descriptionHtml: `<p>${description}</p>`,
    durationSeconds: seconds,
    episode: siblings.length - siblings.findIndex((each) => each.id === id),
    season: 1,
    imageUrl: `${origin}/images/${programmeOf.theme}/${id}?v=1`,
    publishedUtc: hoursAgo(world, hours),
    customFieldData: {
      articleshareurl: `${origin}/website/podcast/${programme}/${id}`,
      "sponsored-playlist": programmeOf.sponsored ?? false,
    },
    playlists: [playlist(world, programmeOf)],
    ...(chapters && {
      chapters: chapters.map((chapter, index) => ({
        id: `${id}-${index + 1}`,
        name: chapter.slice(9),
        position: chapter.slice(0, 8),
      })),
    }),
  };
}
