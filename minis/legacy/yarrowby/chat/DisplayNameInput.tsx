/*
 * Lets the viewer type a name, sends it to the player and shows how that went. Saving marks the
 * name as pending in the shared chat state and calls `setUsername`; the answer comes back through
 * that same state, as a new name, a refusal or a timeout. A name that is already in use skips the
 * player and goes straight to the chat input.
 */
import { Box, Button, TextField } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { MENU_STATE, useUIContext } from "../state/UIProvider";
import { ChatDisplayNameState, useChatContext } from "./ChatProvider";

/** Asks for the name that comments stand under. The player decides whether it will do. */
export function DisplayNameInput() {
  const { chatState, setChatState, setUsername } = useChatContext();
  const { setUIState } = useUIContext();
  const { displayName = "", displayNameState, profaneNameError } = chatState;
  const [typed, setTyped] = useState(displayName);
  const [hasAsked, setAsked] = useState(false);
  const isPending = displayNameState === ChatDisplayNameState.Pending;
  // A name of spaces alone becomes empty, which disables the button and stops `choose`.
  const name = typed.trim();

  function type(text: string) {
    setTyped(text);
    setAsked(false);
    if (profaneNameError) setChatState({ profaneNameError: false });
  }
  function choose() {
    // The keyboard's submit key gets here without the button, so its disabled state isn't enough
    // of a guard. `setUsername` is missing until the player is set up.
    if (!name || isPending || !setUsername) return;
    // The player wouldn't tell of a change.
    if (name === displayName) return setUIState({ currentMenu: MENU_STATE.chatTextInput });
    setAsked(true);
    // The earlier refusal has to be cleared here, because `onChatError` keeps a set flag: another
    // kind of error would otherwise read as a refused name.
    setChatState({ displayNameState: ChatDisplayNameState.Pending, profaneNameError: false });
    setUsername(name);
  }
  // The field shows this after a refusal, or when a request was made and is no longer pending.
  // Typing resets both conditions.
  const error = profaneNameError
    ? "This name can’t be used. Please choose another."
    : "That didn’t work. Please try again.";
  return (
    <Box padding="s" gap="s" borderRadius="l" backgroundColor="backgrounds-regular">
      <TextField
        autoFocus
        label="Your name in the chat"
        value={typed}
        onChangeText={type}
        autoCorrect={false}
        maxLength={40}
        returnKeyType="done"
        submitBehavior="submit"
        onSubmitEditing={choose}
        error={profaneNameError || (hasAsked && !isPending) ? error : undefined}
      />
      <Button size="l" text="Save" disabled={!name} loading={isPending} onPress={choose} />
    </Box>
  );
}
