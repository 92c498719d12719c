export const PodcastTestIds = {
  podcasts: "podcasts",
  drawer: {
    recent: "drawer_recent_podcasts",
    all: "drawer_all_podcasts",
    audio: "drawer_audio_articles",
  },
  recentEpisodes: {
    view: "podcast_recentEpisodes_view",
    flatList: "podcast_recentEpisodes_flatlist",
  },
  allEpisodes: {
    view: "podcast_allEpisodes_view",
    flatList: "podcast_allEpisodes_flatlist",
  },
  playlist: {
    view: "podcast_playlist_view",
    flatList: "podcast_playlist_flatlist",
    image: "podcast_playlist_image",
    title: "podcast_playlist_title",
    description: "podcast-playlist_description",
  },
  podcastCell: {
    view: "podcast_cell_view",
    artist: "podcast_cell_artist",
    title: "podcast_cell_intro",
    image: "podcast_cell_image",
    date: "podcast_cell_date",
    duration: "podcast_cell_duration",
  },
  playlistCell: {
    view: "playlist_cell_view",
    title: "playlist_cell_intro",
    image: "playlist_cell_image",
  },
  miniPlayer: {
    view: "mini_player_view",
    closeButton: "mini_player_close_button",
    artist: "mini_player_artist",
    title: "mini_player_title",
    image: "mini_player_image",
    playPauseButton: "mini_player_play_pause_button",
  },
  fullPlayer: {
    scrollview: "full_player_scrollview",
    artist: "full_player_artist",
    image: "full_player_image",
    title: "full_player_title",
    about: "full_player_about",
  },
} as const;
