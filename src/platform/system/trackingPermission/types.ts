export type TrackingStatus = "authorized" | "denied" | "not-determined" | "unavailable";

/** What the reader told the system about being followed across apps. */
export type TrackingPermission = {
  getStatus(): Promise<TrackingStatus>;
  /** Lets the system ask. */
  request(): Promise<TrackingStatus>;
};
