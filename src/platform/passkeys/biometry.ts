import * as keychain from "react-native-keychain";
import type { BiometryType } from "./biometryType";

/** What the owner unlocks the phone with, apart from the passcode; null when nothing is set up. */
export const getSupportedBiometryType = async (): Promise<BiometryType | null> =>
  keychain.getSupportedBiometryType();
