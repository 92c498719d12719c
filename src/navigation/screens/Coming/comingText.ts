import { isLumeo } from "@/core/config/buildConfig";

export const comingText = () =>
  isLumeo()
    ? { title: "Bientôt ici", description: "Nous travaillons encore à cette page." }
    : { title: "Binnenkort hier", description: "Aan deze pagina werken we nog." };
