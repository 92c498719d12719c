export const evenText = undefined;
export const evenTitle = undefined;
