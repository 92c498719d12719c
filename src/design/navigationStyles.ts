/** Stack headers have no shadow or border, and show no title beside the back button. */
export const NavigationStyles = {
  defaultNavigationOptions: {
    headerBackTitle: null,
    headerStyle: { elevation: 0, borderBottomWidth: 0 },
  },
} as const;
