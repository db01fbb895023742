const features = {
  CAMERA: ["camera"],
  MICROPHONE: ["microphone"],
  MOTION: ["accelerometer", "gyroscope", "magnetometer"],
};

/**
 * Takes from a mini's pages and all their frames what the manifest doesn't name. Android's web views give any page what
 * the app itself may use, and a script can't keep an empty frame from it.
 */
export const permissionsPolicy = (permissions: readonly string[] = []) =>
  Object.entries(features)
    .flatMap(([permission, names]) => {
      const who = permissions.includes(permission) ? "self" : "";
      return names.map((name) => `${name}=(${who})`);
    })
    .concat("geolocation=()")
    .join(", ");
