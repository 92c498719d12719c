/** Sections of the newspaper with a feed and a page of their own. */
export enum NewsSectionTypes {
  VANTA_DORVEL = "de-vanta-dorvel",
  INNOVATION = "innover",
}

export enum NewsNodeTypes {
  HR = "hr",
  INNOVATION = "innovatie",
  TECH = "tech",
}
