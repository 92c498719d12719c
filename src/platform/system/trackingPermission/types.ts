export type TrackingStatus = "authorized" | "denied" | "not-determined" | "unavailable";

/** The system permission to track the reader across apps. */
export type TrackingPermission = {
  getStatus(): Promise<TrackingStatus>;
  /** Shows the system prompt that asks for permission to track the reader across apps. */
  request(): Promise<TrackingStatus>;
};
