/** iOS and Android have no landmarks, and Android would read a group's label as a text of its own. */
export const mainLandmark: object = {};
export const navigationLandmark = (_label: string): object => ({});
