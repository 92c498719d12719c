/** What the consent notice asks for, purpose by purpose, and the vendors that each one allows. */
export const PURPOSES = {
  measurement: ["dynatrace-monitoring", "c:audience-measurement", "c:mux-video"],
  advertising: ["google"],
} as const satisfies Record<string, readonly string[]>;

export type Purpose = keyof typeof PURPOSES;
export type Choices = Readonly<Record<Purpose, boolean>>;

export const choose = (enabled: boolean): Choices => ({
  measurement: enabled,
  advertising: enabled,
});
