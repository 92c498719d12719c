/** The shared shadow of cards, bars and modals. Callers can override single fields. */
export const shadow = {
  shadowColor: "#000000",
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.05,
  shadowRadius: 2,
  elevation: 2,
} as const;
