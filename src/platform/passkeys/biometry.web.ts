import type { BiometryType } from "./biometryType";

export const getSupportedBiometryType = async (): Promise<BiometryType | null> => null;
