import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import type { IconName } from "@/shared/components/icons/types";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { DeviceIcon } from "./DeviceIcon";

interface Passkey {
  externalId: string;
  icon: IconName;
  /** Deletes it. */
  onDelete: () => Promise<void>;
}

/** Gives the function that asks the user before a passkey is deleted. */
export function useDeletePasskeySheet(passkey: Passkey) {
  const showSheet = useSheet();
  return {
    showDeletePasskeySheet: (onDeleted?: () => void) =>
      showSheet(
        (dismiss) => <DeletePasskeySheet {...passkey} onDeleted={onDeleted} dismiss={() => dismiss()} />,
        { header: {}, onlyShowCloseIcon: true },
      ),
  };
}

interface Props extends Passkey {
  onDeleted?: () => void;
  dismiss: () => void;
}

function DeletePasskeySheet({ externalId, icon, onDelete, onDeleted, dismiss }: Props) {
  const { reportEvent } = useQuillet();
  const { showErrorWithNetworkCheck } = useToast();
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async () => {
    setIsDeleting(true);
    try {
      await onDelete();
    } catch {
      setIsDeleting(false);
      return showErrorWithNetworkCheck();
    }
    dismiss();
    onDeleted?.();
  };
  const cancel = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.PasskeyDeleteCancel,
      interactionValue: externalId,
    });
    dismiss();
  };

  return (
    <ActionableSheet
      paddingTop="space-0"
      cta={{
        text: t("Account.AccountLogin.Passkeys.DeletePasskey.Destructive"),
        variant: "dangerous",
        loading: isDeleting,
        onPress: remove,
      }}
      dismissCta={{
        text: t("Account.AccountLogin.Passkeys.DeletePasskey.Cancel"),
        variant: "borderless",
        color: "text-critical",
        onPress: cancel,
      }}
    >
      <Box paddingTop="space-8" paddingBottom="space-24">
        <DeviceIcon icon={icon} showDeleteBadge />
        <Text
          variant="sectionTitle"
          marginTop="space-16"
          accessibilityRole="header"
          testID="delete-passkey-sheet-title"
        >
          {t("Account.AccountLogin.Passkeys.DeletePasskey.Title")}
        </Text>
        <Text color="text-secondary" marginTop="space-8" testID="delete-passkey-sheet-body">
          {t("Account.AccountLogin.Passkeys.DeletePasskey.Body")}
        </Text>
      </Box>
    </ActionableSheet>
  );
}
