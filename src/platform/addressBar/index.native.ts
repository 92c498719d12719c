export const hasAddressBar = false;
export const readAddressBar = () => "/";
