import { isLumeo } from "@/core/config/buildConfig";

const nl = {
  title: "Uw privacy, uw keuze",
  intro:
    "We gebruiken cookies en gelijkaardige technieken. U kiest zelf wat mag en kunt dat later altijd wijzigen.",
  measurement: "Meten hoe de app wordt gebruikt",
  advertising: "Advertenties die bij u passen",
  accept: "Alles aanvaarden",
  refuse: "Alles weigeren",
  save: "Mijn keuze bewaren",
};

const fr: typeof nl = {
  title: "Votre vie privée, votre choix",
  intro:
    "Nous utilisons des cookies et des techniques similaires. Vous choisissez ce que vous autorisez et pouvez changer d’avis à tout moment.",
  measurement: "Mesurer l’utilisation de l’app",
  advertising: "Des publicités qui vous correspondent",
  accept: "Tout accepter",
  refuse: "Tout refuser",
  save: "Enregistrer mon choix",
};

/** Returns the consent dialog's texts, which are not part of the translations from the server. */
export const consentTexts = () => (isLumeo() ? fr : nl);
