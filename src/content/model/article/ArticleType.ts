/** The editorial types of articles. Most of them do not change how the app shows an article. */
export enum ArticleType {
  /** A weekend article opens in the long-read layout. */
  WEEKEND = "weekend",
  PODCAST = "podcast",
  /** Articles of the opinion column "Stroomopwaarts" are shown without their intro. */
  STROOMOPWAARTS = "stroomopwaarts",
  COMMENTAAR = "commentaar",
  COMMENTAIRE = "commentaire",
  PORTRET = "portret",
  PORTRAIT = "portrait",
  OPINIE = "opinie",
  OPINION = "opinion",
  COLUMN = "column",
  KRONIEK = "kroniek",
  CHRONIQUE = "chronique",
  EDITO = "edito",
  EDITORIAL = "editorial",
  KORT = "kort",
  BREF = "bref",
  GRAFIEK_VAN_DE_DAG = "grafiek van de dag",
  GRAPHIQUE_DU_JOUR = "graphique du jour",
  CARTOON = "cartoon",
  DESSIN = "dessin",
  WINDROOS = "windroos",
  KOMPAS = "kompas",
  BOUSSOLE = "boussole",
  SEMAPHORE = "semaphore",
  GETIJDENTAFEL = "getijdentafel",
  MAREES = "marees",
}

const known = new Set<string>(Object.values(ArticleType));

export function mapArticleType(type: unknown): ArticleType | undefined {
  const name = String(type).toLowerCase();
  return known.has(name) ? (name as ArticleType) : undefined;
}
