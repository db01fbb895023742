import { useEffect, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { getSupportedBiometryType } from "@/platform/passkeys/biometry";
import type { BiometryType } from "@/platform/passkeys/biometryType";
import type { IconName } from "@/shared/components/icons/types";

type MaybeBiometryType = BiometryType | null | undefined;

/** What the owner unlocks this phone with. */
export function useDeviceBiometryType() {
  const [supportedBiometryType, setSupportedBiometryType] = useState<BiometryType>();
  useEffect(() => {
    getSupportedBiometryType().then((type) => setSupportedBiometryType(type ?? undefined), bugsnag.warn);
  }, []);
  return { supportedBiometryType, isBiometrySupported: supportedBiometryType !== undefined };
}

/** The name that people know it by; none for kinds that phones do not have. */
export const getCopyForBiometryType = (type: MaybeBiometryType): string | undefined =>
  type && type !== "OpticID" ? t(`BiometryType.${type}`) : undefined;

const icons: { [type in BiometryType]?: IconName } = {
  FaceID: "face-id",
  Face: "face-unlock",
  Fingerprint: "fingerprint",
  TouchID: "fingerprint",
};

export const getIconNameForBiometryType = (type: MaybeBiometryType): IconName =>
  (type && icons[type]) || "passkey";

export const getSupportedBiometryTypeForAnalytics = (type: MaybeBiometryType): string =>
  type ?? "NO_BIOMETRY_TYPE";
