interface DeviceLocation {
  coords: { latitude: number; longitude: number; altitude: number | null; accuracy: number | null };
  /** In milliseconds since 1970. */
  timestamp: number;
  /** True for a place that an app has made up, where the phone tells. */
  mocked?: boolean;
}

export type LocationResult = DeviceLocation | { error: "permission-denied" };
