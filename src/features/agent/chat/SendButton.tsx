import { t } from "@/core/i18n/translator";
import { IconButton } from "@/shared/components/buttons/IconButton";

interface Props {
  isSendingAllowed: boolean;
  onPress: () => void;
}

/** Keeps its place while there is nothing to send. */
export const SendButton = ({ isSendingAllowed, onPress }: Props) => (
  <IconButton
    name="arrow-up"
    size="m"
    testID="send-message-button"
    accessibilityRole="button"
    accessibilityLabel={t("Messaging.ComposerBar.SendAccessibilityLabel")}
    disabled={!isSendingAllowed}
    opacity={isSendingAllowed ? 1 : 0}
    onPress={() => onPress()}
  />
);
