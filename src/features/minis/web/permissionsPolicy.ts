const features = {
  CAMERA: ["camera"],
  MICROPHONE: ["microphone"],
  MOTION: ["accelerometer", "gyroscope", "magnetometer"],
};

/**
 * Takes from a mini's pages and all their frames what the manifest doesn't name. Phones give the camera and the
 * microphone as one, and a script can't keep an empty frame from the other.
 */
export const permissionsPolicy = (permissions: readonly string[] = []) =>
  Object.entries(features)
    .flatMap(([permission, names]) => {
      const who = permissions.includes(permission) ? "self" : "";
      return names.map((name) => `${name}=(${who})`);
    })
    .concat("geolocation=()")
    .join(", ");
