// Generated URNs for feed items that have no URN of their own, so that lists can key and track
// those items.

export const getNewsHtmlUrn = (position: number): string => `HTML_${position}`;
export const getNewsPodcastUrn = (position: number): string => `PODCAST_${position}`;
export const getAdvertisementUrn = (position: number): string => `ADVERTISEMENT_${position}`;
export const getCartoonUrn = (position: number): string => `CARTOON_${position}`;

/** The URN of the recommended news block, which the app creates itself. */
export const RecommendedNewsUrn = "RECOMMENDED_URN";
