/** The purposes in the consent notice, each with the vendors that it allows. */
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
