/*
 * Turns the short author keys used in articles into author objects for the API. Each brand has its
 * own table, built once at load by writer, which splits a full name into its parts. A call to
 * author looks the key up through writerOf, which throws when it finds nothing, then adds a
 * translated role and a portrait only where the table has them. The portrait's image number is
 * computed from the key, so nothing has to be stored for it.
 */
import type { Brand } from "../context.ts";
import { image } from "./images.ts";
import { inLanguage, type World } from "./world.ts";

interface Writer {
  firstName: string;
  lastName: string;
  /** The job title that is shown below the author's name. */
  role?: string;
  /** Whether the author's generated sample portrait shows a man or a woman. */
  portrait?: "man" | "woman";
}

/**
 * Splits at the first space only, so a surname of several words stays whole: a name ending in "De
 * Groof" keeps both words in lastName. A name without a space gets an empty lastName.
 */
const writer = (name: string, role?: string, portrait?: Writer["portrait"]): Writer => {
  const [firstName, ...rest] = name.split(" ");
  return { firstName, lastName: rest.join(" "), role, portrait };
};

/**
 * The keys are what articles put in by, so renaming one means changing those articles. It also
 * changes the author's portrait number, which is derived from the key. Leaving out the third
 * argument gives an author without a portrait.
 */
const vanta = {
  femke: writer("Femke Vandersteen", "Marktenredacteur", "woman"),
  ruben: writer("Ruben Aerts", "Redacteur ondernemingen"),
  inez: writer("Inez Coolsaet", "Politiek redacteur"),
  tuur: writer("Tuur De Groof", "Economieredacteur"),
  salma: writer("Salma Benali", "Techredacteur", "woman"),
  joris: writer("Joris Hellemans", "Chef opinie", "man"),
  katrien: writer("Katrien Moerman", "Columniste", "woman"),
  wout: writer("Wout Van Lierde", "Hoogleraar economie aan de Scheldehogeschool", "man"),
  griet: writer("Griet Nachtergaele", "Ondernemer en bestuurder", "woman"),
  pieter: writer("Pieter Zwaenepoel", "Redacteur geld"),
  lien: writer("Lien Dobbelaere", "Cultuurredacteur"),
  bas: writer("Bas Verlinden", "Redacteur Mirelo"),
  noa: writer("Noa Peeraer", "Redacteur Mirelo", "woman"),
  hans: writer("Hans Ostyn", "Correspondent", "man"),
};

const lumeo = {
  claire: writer("Claire Montfort", "Journaliste marchés", "woman"),
  basile: writer("Basile Renquin", "Journaliste entreprises"),
  aurore: writer("Aurore Delvigne", "Journaliste politique"),
  simon: writer("Simon Hautecourt", "Journaliste économie"),
  yasmine: writer("Yasmine Oualid", "Journaliste tech", "woman"),
  etienne: writer("Étienne Marlier", "Chef du service Opinions", "man"),
  solange: writer("Solange Vieuxtemps", "Chroniqueuse", "woman"),
  gauthier: writer("Gauthier Pirlot", "Professeur d'économie à la Haute École du Sillon", "man"),
  maud: writer("Maud Lescrenier", "Entrepreneuse et administratrice", "woman"),
  lucas: writer("Lucas Frérotte", "Journaliste argent"),
  helene: writer("Hélène Caudron", "Journaliste culture"),
  oscar: writer("Oscar Thirifay", "Journaliste Mirelo"),
  zelie: writer("Zélie Hanquart", "Journaliste Mirelo", "woman"),
  damien: writer("Damien Roskam", "Correspondant", "man"),
};

/**
 * The Record type makes the compiler demand a table for each brand and allows lookup by an
 * arbitrary string, which the inferred types of the two tables would not.
 */
const writers: Record<Brand, Record<string, Writer>> = { vanta, lumeo };

function writerOf(brand: Brand, key: string): Writer {
  const found = writers[brand][key];
  // An unknown key, or one that belongs to the other brand, stops here with both names in the
  // message, instead of failing later when the missing record is taken apart.
  if (!found) throw new Error(`No author "${key}" at ${brand}`);
  return found;
}

/** Returns an author in the API's format, with a portrait if the author has one. */
export function author(world: World, key: string) {
  const { firstName, lastName, role, portrait } = writerOf(world.brand, key);
  // Folds the letters into one number, starting at 7, and applies the remainder once at the end,
  // so the result is below 100,000. The same key gives the same number on each call. For "noa" the
  // steps are 7 * 31 + 110 = 327, 327 * 31 + 111 = 10248 and 10248 * 31 + 97 = 317785, which
  // leaves 17785 and gives urn:image:17785.
  const number = [...key].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 100_000;
  // Spreading undefined adds nothing, so without a role or portrait the function or embedded field
  // is absent from the result, not present with an undefined value.
  return {
    firstName,
    lastName,
    ...(role && { function: inLanguage(world.brand, role) }),
    ...(portrait && {
      embedded: {
        images: [image(world, `urn:image:${number}`, portrait, ["0/0", "1/1"])],
      },
    }),
  };
}
