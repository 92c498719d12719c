/** The podcast that plays, above the tabs. Draws nothing while no clip is loaded. */
export function MiniPlayer() {
  return null;
}
