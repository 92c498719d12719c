/** Screens have addresses here, and the browser's back button moves between them. */
export const hasAddressBar = true;
export const readAddressBar = () => window.location.pathname + window.location.search;
