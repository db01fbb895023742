import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import {
  checkPermission,
  type DevicePermission,
  type GuardedDevice,
  requestPermission,
} from "@/platform/imagePicker/permissions";
import { keyValueStore } from "@/platform/keyValueStore";
import { Box } from "@/shared/components/box/Box";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MiniPermissionsAvatar } from "../consent/MiniPermissionsAvatar";
import { MiniPermissionsRow } from "../consent/MiniPermissionsRow";
import { PERMISSION_ICONS } from "../permissions";
import { getPermissionStorageKey } from "../storageKeys";
import { MinisPermissionError } from "./permissionFailures";

type Permission = keyof typeof PERMISSION_ICONS;

const devices: { readonly [permission in Permission]: GuardedDevice } = {
  CAMERA: "camera",
  MICROPHONE: "microphone",
  MOTION: "motion",
};
const isPermission = (name: string): name is Permission => Object.hasOwn(devices, name);

export const getPermissionDisplayName = (permission: string) =>
  isPermission(permission) ? t(`MinisPlatform.Permissions.fullNames.${devices[permission]}`) : permission;

const reasonOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
const isGranted = (status: DevicePermission) => status === "granted" || status === "limited";

/** Asks the user, and then the phone, whether the mini's page may use a device. Who has said yes isn't asked again. */
export function useTovoActionRequestPermission() {
  const mini = useMiniAppContext(true);
  const { showConfirmationSheet } = useConfirmationSheet();
  const running = useConst(() => new Map<Permission, Promise<"granted">>());

  /** The sheet stands outside the mini. */
  const askUser = (permission: Permission) =>
    new Promise<boolean>((resolve) => {
      const { handle, miniInfoSheetData } = mini;
      const name = miniInfoSheetData?.name || handle;
      showConfirmationSheet({
        title: t("MinisPlatform.Permissions.Title", { name }),
        body: (
          <Box gap="space-32" paddingHorizontal="screen-margin" paddingTop="space-8">
            <MiniPermissionsAvatar miniIcon={miniInfoSheetData?.miniIcon} name={name} />
            <MiniPermissionsRow
              title={getPermissionDisplayName(permission)}
              iconName={PERMISSION_ICONS[permission]}
            />
          </Box>
        ),
        confirmText: t("MinisPlatform.Permissions.Allow"),
        cancelText: t("MinisPlatform.Permissions.Refuse"),
        onConfirm: () => resolve(true),
        onDismiss: () => resolve(false),
      });
    });

  async function request(permission: Permission) {
    const device = devices[permission];
    const status = await checkPermission(device).catch((error) => {
      throw new MinisPermissionError("FAILED_TO_CHECK", reasonOf(error), error);
    });
    if (status === "unavailable") throw new MinisPermissionError("UNAVAILABLE", permission);
    if (status === "blocked") throw new MinisPermissionError("BLOCKED_IN_SETTINGS", permission);
    const isApproved = mini.approvedPermissions.includes(permission);
    if (!isApproved && !(await askUser(permission))) {
      throw new MinisPermissionError("USER_DENIED", permission);
    }
    if (!isGranted(status)) {
      const answer = await requestPermission(device).catch((error) => {
        throw new MinisPermissionError("FAILED_TO_REQUEST", reasonOf(error), error);
      });
      if (!isGranted(answer)) {
        throw new MinisPermissionError(answer === "blocked" ? "DENIED_SETTINGS" : "DENIED", permission);
      }
    }
    if (!isApproved) {
      await keyValueStore.setItem(getPermissionStorageKey({ ...mini, permission }), "granted");
      mini.setApprovedPermissions((approved) => [...approved, permission]);
    }
    return "granted" as const;
  }

  return async ({ permission }: { permission: string }) => {
    if (!isPermission(permission) || !mini.manifest.permissions?.includes(permission)) {
      throw new MinisPermissionError("NOT_IN_MANIFEST", permission);
    }
    const asked = running.get(permission) ?? request(permission).finally(() => running.delete(permission));
    running.set(permission, asked);
    return asked;
  };
}
