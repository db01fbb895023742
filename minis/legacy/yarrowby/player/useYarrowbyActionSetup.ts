import { useCallback } from "react";
import { useChatContext } from "../chat/ChatProvider";
import { useCommerceContext } from "../commerce/CommerceProvider";
import { useVideoContext } from "../state/VideoProvider";
import { useVideoTimeContext } from "../state/VideoTimeProvider";
import { useVotingContext } from "../voting/VotingProvider";
import type { WebViewActions } from "./WebViewActions";

/** Gives what hands the player's actions to those who call them. It stays the same function. */
export function useYarrowbyActionSetup() {
  const { setupChatWebViewActions } = useChatContext();
  const { setupCommerceWebViewActions } = useCommerceContext();
  const { setupVotingWebViewActions } = useVotingContext();
  const { setupVideoWebViewActions } = useVideoContext();
  const { setupVideoTimeWebViewActions } = useVideoTimeContext();
  return useCallback(
    (actions: WebViewActions) => {
      const { sendMessage, setUsername, checkoutCompleted, vote, setIsPlaying, setCurrentTime } = actions;
      setupChatWebViewActions({ sendMessage, setUsername });
      setupCommerceWebViewActions({ checkoutCompleted });
      setupVotingWebViewActions({ vote });
      setupVideoWebViewActions({ setIsPlaying });
      setupVideoTimeWebViewActions({ setCurrentTime });
    },
    [
      setupChatWebViewActions,
      setupCommerceWebViewActions,
      setupVotingWebViewActions,
      setupVideoWebViewActions,
      setupVideoTimeWebViewActions,
    ],
  );
}
