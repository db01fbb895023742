import type { ReactElement } from "react";
import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Text } from "@/shared/components/text/Text";
import type { ButtonVariant } from "@/shared/components/theme/theme";
import { useSheet } from "./useSheet";

interface Confirmation {
  title: string;
  body: string | ReactElement;
  confirmText?: string;
  cancelText?: string;
  /** For what cannot be undone. */
  destructive?: boolean;
  buttonVariant?: ButtonVariant;
  onConfirm: () => void;
  /** However the user closes the sheet without confirming. */
  onCancel?: () => void;
  /** Runs once, when the sheet has gone, whatever closed it: a push closes all sheets. */
  onDismiss?: () => void;
}

/** Gives what asks the user before something is done. */
export function useConfirmationSheet() {
  const showSheet = useSheet();
  const { send } = useActions(() => ({
    showConfirmationSheet({
      title,
      body,
      confirmText = t("ConfirmationSheet.ConfirmText"),
      cancelText = t("ConfirmationSheet.CancelText"),
      destructive = false,
      buttonVariant = "primary",
      onConfirm,
      onCancel,
      onDismiss,
    }: Confirmation) {
      showSheet(
        () => (
          <ScrollView bounces={false} style={{ flexGrow: 0 }}>
            {typeof body === "string" ? (
              <Text variant="bodySmall" color="text-tertiary" paddingHorizontal="screen-margin">
                {body}
              </Text>
            ) : (
              body
            )}
          </ScrollView>
        ),
        {
          header: { title, titleNumLines: 3, titleTextVariant: "sectionTitle" },
          onCancel,
          onDismiss,
          footer: {
            primaryButton: {
              text: confirmText,
              size: "m",
              variant: destructive ? "dangerous" : buttonVariant,
              dismissModalOnPress: true,
              onPress: onConfirm,
            },
            secondaryButton: {
              text: cancelText,
              size: "m",
              dismissModalOnPress: true,
              onPress: onCancel,
            },
          },
        },
      );
    },
  }));
  return send;
}
