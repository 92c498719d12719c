export const KeyAccountTestIds = {
  view: "key_account_view",
  webview: "key_account_webview",
  intranetDrawerItem: "intranet_",
} as const;
