/*
 * Holds the chat's shared state and passes it down by context, together with the player's chat
 * actions once these are set up. Typed text moves from `chatInputText` into a queue, and an effect
 * empties the queue into the player when writing is allowed and `sendMessage` exists. A display
 * name goes through a pending phase, which ends with a new name, a chat error or a timeout. In
 * each case the state falls back to whether a name is known.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import type { ChatMessage } from "../player/events";
import type { WebViewActions } from "../player/WebViewActions";
import { type ChatError, ChatErrorCode } from "../state/errors";
import { createShowContext, type MergeState, useMergedState } from "../state/showState";

export const ChatDisplayNameState = {
  Unset: 0,
  /** The player hasn't decided on it yet. */
  Pending: 1,
  Set: 2,
} as const;

interface ChatState {
  /**
   * One of the values 0, 1 and 2, taken from the constant above, so a new state added there is
   * allowed here too.
   */
  displayNameState: (typeof ChatDisplayNameState)[keyof typeof ChatDisplayNameState];
  /** They wait for the player, the oldest first. */
  outboundMessages: readonly string[];
  /**
   * Stays true through later errors until somebody clears it, as the name input does on typing and
   * on a new request.
   */
  profaneNameError: boolean;
  chatInputText: string;
  messages?: readonly ChatMessage[];
  displayName?: string;
  writeReady?: boolean;
  available?: boolean;
}
type ChatActions = Pick<WebViewActions, "sendMessage" | "setUsername">;

interface ChatContextValue extends Partial<ChatActions> {
  chatState: ChatState;
  setChatState: MergeState<ChatState>;
  setupChatWebViewActions: (actions: ChatActions) => void;
  onChatError: (error: ChatError) => void;
  /** Sends what was typed, as soon as the player takes it. */
  enqueueOutboundChatMessage: () => void;
  chatInputRef: RefObject<TextInputInstance | null>;
}

const [ChatContext, useChatContext] = createShowContext<ChatContextValue>("Chat");

export { useChatContext };

const initialState: ChatState = {
  displayNameState: ChatDisplayNameState.Unset,
  outboundMessages: [],
  profaneNameError: false,
  chatInputText: "",
};

/** Milliseconds that the player has to decide on a name. */
const PATIENCE = 5000;

export function ChatProvider({ children }: { children: ReactNode }) {
  const [chatState, setChatState] = useMergedState(initialState);
  // Undefined until the player hands over its actions; until then the context has no `sendMessage`
  // or `setUsername`, and callers have to check.
  const [actions, setupChatWebViewActions] = useState<ChatActions>();
  const chatInputRef = useRef<TextInputInstance>(null);
  const { displayName, displayNameState, outboundMessages, writeReady } = chatState;
  // The state to return to when nothing is pending. A viewer called Ann whose new name is refused
  // goes back to Set, and one without a name to Unset.
  const knownNameState = displayName ? ChatDisplayNameState.Set : ChatDisplayNameState.Unset;
  const isPending = displayNameState === ChatDisplayNameState.Pending;

  // biome-ignore lint/correctness/useExhaustiveDependencies: one name can follow another.
  useEffect(
    () => setChatState({ displayNameState: knownNameState }),
    [displayName, knownNameState, setChatState],
  );

  // Nobody can comment while a name is pending.
  useEffect(() => {
    // The cleanup stops the timer as soon as the pending phase ends, so an old one can't cut a
    // later request short.
    if (!isPending) return;
    const timer = setTimeout(() => setChatState({ displayNameState: knownNameState }), PATIENCE);
    return () => clearTimeout(timer);
  }, [isPending, knownNameState, setChatState]);

  const sendMessage = actions?.sendMessage;
  useEffect(() => {
    // Sending needs all three: leave to write, the action and something in the queue. When one is
    // lacking the queue stays as it is, and the effect runs again once one of them changes.
    if (!writeReady || !sendMessage || !outboundMessages.length) return;
    for (const message of outboundMessages) sendMessage(message);
    // Drops as many from the front as were sent, rather than emptying the queue, as new ones are
    // added at the end. If a and b were sent and c has joined since, [a, b, c] becomes [c].
    setChatState((latest) => ({
      outboundMessages: latest.outboundMessages.slice(outboundMessages.length),
    }));
  }, [writeReady, sendMessage, outboundMessages, setChatState]);

  function onChatError({ code }: ChatError) {
    const isRefused = code === ChatErrorCode.DISPLAY_NAME_REJECTED;
    // Any chat error ends a pending name, not just a refusal. The function form reads the latest
    // state, so a name that has just arrived still counts.
    setChatState(({ displayName: known, profaneNameError }) => ({
      profaneNameError: profaneNameError || isRefused,
      displayNameState: known ? ChatDisplayNameState.Set : ChatDisplayNameState.Unset,
    }));
  }
  function enqueueOutboundChatMessage() {
    // Text and queue change in one step, so a message can't be queued twice or lost between two
    // updates. Empty text merges nothing.
    setChatState(({ chatInputText, outboundMessages: waiting }) =>
      chatInputText ? { outboundMessages: [...waiting, chatInputText], chatInputText: "" } : {},
    );
    // Otherwise a keyboard can put back the word that it was correcting.
    chatInputRef.current?.clear();
  }
  return (
    <ChatContext
      value={{
        chatState,
        setChatState,
        setupChatWebViewActions,
        onChatError,
        enqueueOutboundChatMessage,
        chatInputRef,
        ...actions,
      }}
    >
      {children}
    </ChatContext>
  );
}
