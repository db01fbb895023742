/** As the secure store names them: "Face", "Fingerprint" and "Iris" are Android's. */
export type BiometryType = "Face" | "FaceID" | "Fingerprint" | "Iris" | "OpticID" | "TouchID";
