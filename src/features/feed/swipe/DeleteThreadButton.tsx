import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import type { FeedSection } from "@/features/feed/types";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { SwipeActionButton } from "@/shared/components/swipeable/SwipeActionButton";
import { Text } from "@/shared/components/text/Text";
import { useDeleteThread } from "./useDeleteThread";
import { useRemoveSectionWithAnimation } from "./useRemoveSection";

interface DeleteThreadButtonProps {
  section: FeedSection;
  conversationId: string;
}

/** Asks before it deletes. */
export function DeleteThreadButton({ section, conversationId }: DeleteThreadButtonProps) {
  const showSheet = useSheet();
  const { animate } = useRemoveSectionWithAnimation();
  const { deleteThread } = useDeleteThread({ conversationId });

  const ask = () =>
    showSheet(
      () => (
        <Text variant="bodySmall" paddingHorizontal="space-20">
          {t("Threads.DeleteThreadSheet.Body")}
        </Text>
      ),
      {
        header: { title: t("Threads.DeleteThreadSheet.Title") },
        footer: {
          primaryButton: {
            text: t("Threads.DeleteThreadSheet.Button"),
            variant: "dangerous",
            dismissModalOnPress: true,
            onPress: () => safeFireAndForget(() => animate(section.__typename, section.id, deleteThread)),
          },
        },
      },
    );
  return (
    <SwipeActionButton
      testID="swipe-action-delete-thread"
      iconName="delete"
      accessibilityLabel={t("Threads.DeleteThreadSheet.Button")}
      width={67}
      backgroundColor="bg-fill-critical"
      iconColor="text-inverse"
      borderRadius="radius-12"
      onPress={ask}
    />
  );
}
