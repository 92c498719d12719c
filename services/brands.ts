/** The name, language and colours of each of the two brands. */
export const brands = {
  vanta: { name: "Vanta", language: "nl-BE", color: "#18457c", colorInDark: "#8db8ec" },
  lumeo: { name: "Lumeo", language: "fr-BE", color: "#761310", colorInDark: "#f0a39b" },
} as const;
