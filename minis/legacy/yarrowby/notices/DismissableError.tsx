/*
 * Shows a chat error as a dialog over the running show, with a text of its own for the message
 * limit and a general one for other codes.
 */
import { Box, Button, Text } from "@app/minis-legacy-sdk";
import { type ChatError, ChatErrorCode } from "../state/errors";
import { useUIContext } from "../state/UIProvider";
import { Dialog } from "./Dialog";

export function DismissableError({ error: { code } }: { error: ChatError }) {
  const { setUIState } = useUIContext();
  // The backdrop and the OK button share this. It clears the error in the UI state, and the dialog
  // itself keeps none.
  const dismiss = () => setUIState({ dismissableError: undefined });
  const isLimit = code === ChatErrorCode.QUOTA_LIMIT_REACHED;
  return (
    <Dialog dismiss={dismiss}>
      <Box gap="s">
        <Text variant="sectionTitle" color="foregrounds-contrasting-inverted" textAlign="center">
          {isLimit ? "You've reached your chat message limit" : "Something went wrong"}
        </Text>
        <Text color="foregrounds-contrasting-inverted" textAlign="center">
          {isLimit ? "Please try again in 30 seconds." : "Please try again."}
        </Text>
        <Button size="l" variant="secondary" text="OK" onPress={dismiss} />
      </Box>
    </Dialog>
  );
}
