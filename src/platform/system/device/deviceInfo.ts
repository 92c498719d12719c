import { brand, DeviceType, deviceType, modelName, osName, osVersion } from "expo-device";

/** Device details from the system; unknown values are null. */
export const deviceInfo = {
  type: deviceType === null ? null : DeviceType[deviceType],
  brand,
  model: modelName,
  systemName: osName,
  systemVersion: osVersion,
};
