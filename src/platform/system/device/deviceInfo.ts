import { brand, DeviceType, deviceType, modelName, osName, osVersion } from "expo-device";

/** What the system says of the device; null where it says nothing. */
export const deviceInfo = {
  type: deviceType === null ? null : DeviceType[deviceType],
  brand,
  model: modelName,
  systemName: osName,
  systemVersion: osVersion,
};
