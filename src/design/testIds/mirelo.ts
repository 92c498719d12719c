export const MireloTestIds = {
  mirelo: "mirelo",
  tabs: {
    home: {
      screen: "mirelo_tabs_home_screen",
    },
  },
} as const;
