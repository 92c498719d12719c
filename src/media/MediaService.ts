export const MEDIASERVICE_FREE_PLAYLISTS_ROOT = "__FREE_PLAYLISTS_ROOT__";

/** The podcasts' queue and lists. Nothing plays podcasts yet: what others ask of it is here. */
export const MediaService = {
  /** Makes the player ready. */
  async init(): Promise<true> {
    return true;
  },

  /** Loads the lists below a root again, as another reader may see others. */
  async refresh(_rootId: string): Promise<void> {},
};
