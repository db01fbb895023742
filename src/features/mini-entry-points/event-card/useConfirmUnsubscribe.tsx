import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";

type Outcome = "unsubscribed" | "dismissed";

/** Gives what asks before the user is no longer notified, and does it. */
export function useConfirmUnsubscribe(unsubscribe: () => Promise<unknown>) {
  const showSheet = useSheet();
  return useActions(() => ({
    confirmUnsubscribe: () =>
      new Promise<Outcome>((resolve) => {
        showSheet(
          (dismiss) => (
            <Question
              unsubscribe={async () => {
                await unsubscribe();
                // The first outcome counts: the one that closing brings is late.
                resolve("unsubscribed");
                dismiss();
              }}
              onClose={() => dismiss()}
            />
          ),
          { onDismiss: () => resolve("dismissed") },
        );
      }),
  })).send.confirmUnsubscribe;
}

interface Props {
  unsubscribe: () => Promise<void>;
  onClose: () => void;
}

function Question({ unsubscribe, onClose }: Props) {
  const [isBusy, setBusy] = useState(false);
  const press = () => {
    setBusy(true);
    // The user has been told, and can try again.
    unsubscribe().catch(() => setBusy(false));
  };
  return (
    <Box paddingTop="space-48" paddingHorizontal="screen-margin">
      <VStack gap="space-16">
        <Text variant="headerNormal" textAlign="center" accessibilityRole="header">
          {t("MinisPlatform.EntryPoints.EventCard.UnsubscribeFromEventBottomSheet.Title")}
        </Text>
        <Text textAlign="center" testID="UNSUBSCRIBE_FROM_EVENT_BOTTOM_SHEET_BODY">
          {t("MinisPlatform.EntryPoints.EventCard.UnsubscribeFromEventBottomSheet.Body")}
        </Text>
        <Button
          variant="dangerous"
          size="l"
          loading={isBusy}
          text={t("MinisPlatform.EntryPoints.EventCard.UnsubscribeFromEventBottomSheet.CTALabel")}
          accessibilityLabel={t(
            "MinisPlatform.EntryPoints.EventCard.UnsubscribeFromEventBottomSheet.CTALabelA11yLabel",
          )}
          onPress={press}
          testID="UNSUBSCRIBE_FROM_EVENT_BOTTOM_SHEET_CTA"
        />
      </VStack>
      <Box position="absolute" top={20} right={24}>
        <SheetCloseButton
          onClose={onClose}
          accessibilityLabel={t(
            "MinisPlatform.EntryPoints.EventCard.UnsubscribeFromEventBottomSheet.DismissIconA11yLabel",
          )}
          testID="UNSUBSCRIBE_FROM_EVENT_BOTTOM_SHEET_DISMISS_ICON"
        />
      </Box>
    </Box>
  );
}
