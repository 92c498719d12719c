/** Styles have no rules. */
export function writeRulesOnUse(): void {}
