import { WebauthnDeviceTypeEnum } from "@app/schema";
import type { IconName } from "@/shared/components/icons/types";

const icons: { [deviceType: string]: IconName | undefined } = {
  [WebauthnDeviceTypeEnum.COMPUTER]: "laptop",
  [WebauthnDeviceTypeEnum.PHONE]: "mobile-phone",
};

/** For the kind of device that keeps a passkey. */
export const passkeyIcon = (deviceType: string | null | undefined): IconName =>
  icons[deviceType ?? ""] ?? "passkey";
