import {
  Box,
  Button,
  KeyboardAvoidingView,
  useMinisDimensions,
  useSafeAreaInsets,
  useTheme,
} from "@app/minis-legacy-sdk";
import { Pressable, StyleSheet } from "react-native";
import { ChatMessageInput } from "./chat/ChatMessageInput";
import { ChatMessagesView, TextOnFilm } from "./chat/ChatMessagesView";
import { useChatContext } from "./chat/ChatProvider";
import { DisplayNameInput } from "./chat/DisplayNameInput";
import { useCommerceContext } from "./commerce/CommerceProvider";
import { VideoPlayPauseButton } from "./controls/VideoPlayPauseButton";
import { VideoScrubber } from "./controls/VideoScrubber";
import { VideoTimestamp } from "./controls/VideoTimestamp";
import { ENDED, useChannelContext } from "./state/ChannelProvider";
import { MENU_STATE, useUIContext } from "./state/UIProvider";
import { useKeyboardAvoidingViewWorkaround } from "./state/useKeyboardAvoidingViewWorkaround";
import { useVideoContext } from "./state/VideoProvider";
import { useVideoTimeContext } from "./state/VideoTimeProvider";
import { useVotingContext } from "./voting/VotingProvider";

/** Title, comments, and the ways to take part. */
export function ShowControls() {
  const { broadcastTitle, status } = useChannelContext().channelState;
  const { available: isChatAvailable, messages } = useChatContext().chatState;
  const { vodId } = useVideoContext().videoState;
  const { uiState, setUIState } = useUIContext();
  const { currentMenu } = uiState;
  const { height } = useMinisDimensions();
  const { bottom } = useSafeAreaInsets();
  const overlay = useTheme().colors["backgrounds-overlay"];
  const canAvoidKeyboard = useKeyboardAvoidingViewWorkaround();
  const isWriting = currentMenu === MENU_STATE.chatTextInput || currentMenu === MENU_STATE.chatNameInput;
  return (
    <Box pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <KeyboardAvoidingView pointerEvents="box-none" enabled={canAvoidKeyboard}>
        {isWriting && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Stop writing"
            // The comments move up with the keyboard, and are to be read there too.
            style={[StyleSheet.absoluteFill, { backgroundColor: overlay }]}
            onPress={() => setUIState({ currentMenu: MENU_STATE.closed })}
          />
        )}
        <Box flex={1} padding="s" gap="s" pointerEvents="box-none" style={{ paddingBottom: bottom + 16 }}>
          <Box flexGrow={1} pointerEvents="none">
            {/* The notice of its end names the show itself. */}
            {broadcastTitle && status !== ENDED && (
              <TextOnFilm variant="sectionTitle" numberOfLines={2} accessibilityRole="header">
                {broadcastTitle}
              </TextOnFilm>
            )}
          </Box>
          {isChatAvailable && (
            <ChatMessagesView
              messages={messages}
              style={{ flexGrow: 0, flexShrink: 1, height: height / 3 }}
            />
          )}
          {currentMenu === MENU_STATE.chatTextInput ? (
            <ChatMessageInput />
          ) : currentMenu === MENU_STATE.chatNameInput ? (
            <DisplayNameInput />
          ) : (
            <>
              {vodId && <RecordingControls />}
              <WaysToTakePart />
            </>
          )}
        </Box>
      </KeyboardAvoidingView>
    </Box>
  );
}

function RecordingControls() {
  const { duration } = useVideoTimeContext().videoTimeState;
  // There is nothing to play or wind yet.
  if (!duration) return null;
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" gap="xs">
        <VideoPlayPauseButton />
        <Box flex={1}>
          <VideoScrubber />
        </Box>
      </Box>
      <VideoTimestamp />
    </Box>
  );
}

function WaysToTakePart() {
  const { setUIState } = useUIContext();
  const { available: isChatAvailable } = useChatContext().chatState;
  const { commerceAvailable } = useCommerceContext().commerceState;
  const { activeQuestion } = useVotingContext().votingState;
  const open = (currentMenu: (typeof MENU_STATE)[keyof typeof MENU_STATE]) => () =>
    setUIState({ currentMenu });
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {isChatAvailable && (
        <Button
          variant="overlay"
          size="l"
          leftIcon="chat"
          text="Comment"
          onPress={open(MENU_STATE.chatTextInput)}
        />
      )}
      {commerceAvailable && (
        <Button size="l" leftIcon="tag-filled" text="Products" onPress={open(MENU_STATE.commerce)} />
      )}
      {activeQuestion && <Button variant="overlay" size="l" text="Vote" onPress={open(MENU_STATE.voting)} />}
    </Box>
  );
}
