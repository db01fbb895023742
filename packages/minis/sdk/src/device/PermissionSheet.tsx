/*
 * Shows what a mini asks for, with one button to allow it and, if the phone hasn't given access
 * yet, a hint about the app's own permission. It keeps no state and neither asks the phone nor
 * closes itself: `useConsentCheck` passes the status in, and closes the sheet from `onGrant`.
 */
import { ScrollView } from "react-native";
import type { DevicePermission } from "@/platform/imagePicker/permissions";
import { Icon } from "../icons/Icon";
import { Box } from "../views/Box";
import { Button } from "../views/Button";
import { Text } from "../views/Text";
import type { DeviceConsent } from "./consent";

interface PermissionSheetProps {
  /**
   * An empty name counts as none, and the text says "this Mini".
   */
  miniName?: string;
  permission: DeviceConsent;
  /** What the phone lets the app do: it asks too, after the mini. */
  permissionStatus: DevicePermission;
  /**
   * Runs on each press, so the caller has to ignore repeated ones.
   */
  onGrant: () => void;
}

/** Explains what a mini wants of the phone. */
export function PermissionSheet({
  miniName,
  permission: { icon, name, description, subject },
  permissionStatus,
  onGrant,
}: PermissionSheetProps) {
  // Is shown only if the status is neither "granted" nor "limited": "denied" gives the next step,
  // "blocked" the settings.
  const place = permissionStatus === "blocked" ? "in the Tovo app settings" : "in the next step";
  return (
    // With large text it is higher than a small phone.
    <ScrollView alwaysBounceVertical={false}>
      <Box paddingHorizontal="space-16" gap="space-16">
        <Box flexDirection="row" alignItems="center" gap="space-12">
          <Box padding="space-12" borderRadius="radius-max" backgroundColor="bg-fill-secondary">
            <Icon name={icon} size="xs" />
          </Box>
          <Box flex={1}>
            <Text variant="bodyTitleSmall">{name}</Text>
            <Text variant="caption" color="text-secondary">
              {description}
            </Text>
          </Box>
        </Box>
        <Button variant="secondary" size="l" text="Allow access" onPress={onGrant} />
        {permissionStatus !== "granted" && permissionStatus !== "limited" && (
          <Text variant="caption" color="text-tertiary">
            {`To allow ${miniName || "this Mini"} access to ${subject}, ensure that you grant the necessary Tovo app permissions ${place}.`}
          </Text>
        )}
      </Box>
    </ScrollView>
  );
}
