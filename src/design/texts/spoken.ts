import { isLumeo } from "@/core/config/buildConfig";

const dutch = {
  back: "Terug",
  clear: "Wissen",
  close: "Sluiten",
  copied: "Link gekopieerd",
  info: "Meer informatie",
  loading: "Bezig met laden",
  menu: "Menu",
  bookmark: "Bewaren",
  bookmarked: "Niet meer bewaren",
  follow: "Aandelen volgen",
  unfollow: "Niet meer volgen",
  search: "Zoeken",
  share: "Delen",
  refresh: "Vernieuwen",
  hideAmounts: "Bedragen verbergen",
  showAmounts: "Bedragen tonen",
  sortByChange: "Sorteren op dagwinst",
  sortByName: "Sorteren op naam",
  showList: "Als lijst tonen",
  showGrid: "Als raster tonen",
};

const french: typeof dutch = {
  back: "Retour",
  clear: "Effacer",
  close: "Fermer",
  copied: "Lien copié",
  info: "Plus d'informations",
  loading: "Chargement en cours",
  menu: "Menu",
  bookmark: "Enregistrer",
  bookmarked: "Ne plus enregistrer",
  follow: "Suivre les actions",
  unfollow: "Ne plus suivre",
  search: "Rechercher",
  share: "Partager",
  refresh: "Actualiser",
  hideAmounts: "Masquer les montants",
  showAmounts: "Afficher les montants",
  sortByChange: "Trier par variation",
  sortByName: "Trier par nom",
  showList: "Afficher en liste",
  showGrid: "Afficher en grille",
};

/** What a screen reader says for controls that show an icon only. */
export const spoken = (name: keyof typeof dutch): string => (isLumeo() ? french : dutch)[name];
