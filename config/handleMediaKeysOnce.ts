import type { ExpoConfig } from "expo/config";
import { withAppDelegate } from "expo/config-plugins";
import { editFile, replaceIn } from "./editFile";

const IMPORT = "import React\n";
const START = "let delegate = ReactNativeDelegate()\n";

/**
 * expo-audio adds its handlers for the earphones and the lock screen again when the app starts itself
 * anew (`platform/system/restart`), and never removes the old ones. One press of the earphones' button
 * would then pause the podcast and play it again. React Native sends this notification before each new
 * start.
 */
const REMOVE_HANDLERS = `    NotificationCenter.default.addObserver(
      forName: Notification.Name("RCTTriggerReloadCommandNotification"), object: nil, queue: nil
    ) { _ in
      let keys = MPRemoteCommandCenter.shared()
      keys.playCommand.removeTarget(nil)
      keys.pauseCommand.removeTarget(nil)
      keys.togglePlayPauseCommand.removeTarget(nil)
      keys.skipForwardCommand.removeTarget(nil)
      keys.skipBackwardCommand.removeTarget(nil)
      keys.changePlaybackPositionCommand.removeTarget(nil)
    }
`;

/** Makes iOS hand each press of a media key to the podcast once. */
export const withMediaKeysHandledOnce = (config: ExpoConfig): ExpoConfig =>
  editFile(withAppDelegate, config, (contents) =>
    replaceIn(
      replaceIn(contents, IMPORT, `${IMPORT}import MediaPlayer\n`),
      START,
      START + REMOVE_HANDLERS,
    ),
  );
