import { Box, Icon, IconButton, Text, TextField, Touchable } from "@app/minis-legacy-sdk";
import { MENU_STATE, useUIContext } from "../state/UIProvider";
import { ChatDisplayNameState, useChatContext } from "./ChatProvider";

/** Where a comment is written. Who has no name yet is asked for one first. */
export function ChatMessageInput() {
  const { chatState, setChatState, enqueueOutboundChatMessage, chatInputRef } = useChatContext();
  const { setUIState } = useUIContext();
  const { displayName, displayNameState, chatInputText } = chatState;
  const chooseName = () => setUIState({ currentMenu: MENU_STATE.chatNameInput });

  function send() {
    if (displayNameState === ChatDisplayNameState.Unset) chooseName();
    if (displayNameState === ChatDisplayNameState.Set) enqueueOutboundChatMessage();
  }
  return (
    <Box gap="xs">
      {displayName && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`Change your name, ${displayName}`}
          onPress={chooseName}
          hitSlop={8}
          style={{ alignSelf: "flex-start", maxWidth: "100%" }}
        >
          <Box
            flexDirection="row"
            alignItems="center"
            gap="xxs"
            paddingVertical="xxs"
            paddingHorizontal="xs"
            borderRadius="max"
            backgroundColor="backgrounds-overlay"
          >
            <Text variant="bodySmallBold" color="foregrounds-contrasting" numberOfLines={1} flexShrink={1}>
              {displayName}
            </Text>
            <Icon name="pencil" size="xs" color="foregrounds-contrasting" />
          </Box>
        </Touchable>
      )}
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Box flex={1}>
          <TextField
            ref={chatInputRef}
            autoFocus
            placeholder="Type your comment..."
            value={chatInputText}
            onChangeText={(text) => setChatState({ chatInputText: text })}
            returnKeyType="send"
            submitBehavior="submit"
            onSubmitEditing={send}
          />
        </Box>
        <IconButton
          variant="filled"
          backgroundColor="primary-button-background"
          name="arrow-up"
          accessibilityLabel="Submit message"
          disabled={!chatInputText || displayNameState === ChatDisplayNameState.Pending}
          onPress={send}
        />
      </Box>
    </Box>
  );
}
