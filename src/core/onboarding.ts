/** Key-value entry: any value means that the reader has seen the introduction. */
export const CORVANE_ONBOARDING = "corvane_tutorial";
