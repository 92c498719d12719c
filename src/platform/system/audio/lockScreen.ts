import type { AudioMetadata, AudioPlayer } from "expo-audio";
import { createVideoPlayer, type VideoPlayer } from "expo-video";
import { Platform } from "react-native";

// On iOS expo-audio takes a track whose duration is not known yet for a live stream.
const OPTIONS = { showSeekBackward: true, showSeekForward: true, isLiveStream: false };

const isIos = Platform.OS === "ios";
let isActive = false;
let idleVideo: VideoPlayer | undefined;

/**
 * On iOS expo-audio and expo-video share the lock screen. While no video is registered there,
 * expo-video removes expo-audio's button handlers and makes the audio session mixable, which hides
 * the controls. Keeping an empty video player registered prevents both.
 */
function protectFromVideos(): void {
  idleVideo = createVideoPlayer(null);
  idleVideo.showNowPlayingNotification = true;
}

/**
 * Shows a track on the lock screen. On iOS expo-audio adds its button handlers at each activation
 * and never removes them, so the player is activated only once there.
 */
export function showOnLockScreen(player: AudioPlayer, metadata: AudioMetadata): void {
  if (isActive) {
    player.updateLockScreenMetadata(metadata);
    return;
  }
  if (isIos) protectFromVideos();
  player.setActiveForLockScreen(true, metadata, OPTIONS);
  isActive = true;
}

/** Removes the track from the lock screen. On iOS the player stays active, but is emptied. */
export function clearLockScreen(player: AudioPlayer): void {
  if (isIos) {
    player.replace({});
    player.updateLockScreenMetadata({ title: "", artist: "" });
  } else {
    player.clearLockScreenControls();
    isActive = false;
  }
}
