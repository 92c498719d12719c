import type { Brand } from "../context.ts";

export interface Writer {
  firstName: string;
  lastName: string;
  /** What stands below the name. */
  role?: string;
  portrait?: boolean;
}

const writer = (name: string, role?: string, portrait = false): Writer => {
  const [firstName, ...rest] = name.split(" ");
  return { firstName, lastName: rest.join(" "), role, portrait };
};

const vanta = {
  femke: writer("Femke Vandersteen", "Marktenredacteur", true),
  ruben: writer("Ruben Aerts", "Redacteur ondernemingen"),
  inez: writer("Inez Coolsaet", "Politiek redacteur"),
  tuur: writer("Tuur De Groof", "Economieredacteur"),
  salma: writer("Salma Benali", "Techredacteur", true),
  joris: writer("Joris Hellemans", "Chef opinie", true),
  katrien: writer("Katrien Moerman", "Columniste", true),
  wout: writer("Wout Van Lierde", "Hoogleraar economie aan de Scheldehogeschool", true),
  griet: writer("Griet Nachtergaele", "Ondernemer en bestuurder", true),
  pieter: writer("Pieter Zwaenepoel", "Redacteur geld"),
  lien: writer("Lien Dobbelaere", "Cultuurredacteur"),
  bas: writer("Bas Verlinden", "Redacteur Mirelo"),
  noa: writer("Noa Peeraer", "Redacteur Mirelo", true),
  hans: writer("Hans Ostyn", "Correspondent"),
};

const lumeo = {
  claire: writer("Claire Montfort", "Journaliste marchés", true),
  basile: writer("Basile Renquin", "Journaliste entreprises"),
  aurore: writer("Aurore Delvigne", "Journaliste politique"),
  simon: writer("Simon Hautecourt", "Journaliste économie"),
  yasmine: writer("Yasmine Oualid", "Journaliste tech", true),
  etienne: writer("Étienne Marlier", "Chef du service Opinions", true),
  solange: writer("Solange Vieuxtemps", "Chroniqueuse", true),
  gauthier: writer("Gauthier Pirlot", "Professeur d'économie à la Haute École du Sillon", true),
  maud: writer("Maud Lescrenier", "Entrepreneuse et administratrice", true),
  lucas: writer("Lucas Frérotte", "Journaliste argent"),
  helene: writer("Hélène Caudron", "Journaliste culture"),
  oscar: writer("Oscar Thirifay", "Journaliste Mirelo"),
  zelie: writer("Zélie Hanquart", "Journaliste Mirelo", true),
  damien: writer("Damien Roskam", "Correspondant"),
};

const writers: Record<Brand, Record<string, Writer>> = { vanta, lumeo };

export function writerOf(brand: Brand, key: string): Writer {
  const found = writers[brand][key];
  if (!found) throw new Error(`No author "${key}" at ${brand}`);
  return found;
}
