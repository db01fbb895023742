import { useChatContext } from "../chat/ChatProvider";
import { useCommerceContext } from "../commerce/CommerceProvider";
import { useChannelContext } from "../state/ChannelProvider";
import { ChannelErrorCode, ChatErrorCode } from "../state/errors";
import { useUIContext } from "../state/UIProvider";
import { useVideoContext } from "../state/VideoProvider";
import { useVideoTimeContext } from "../state/VideoTimeProvider";
import { useVotingContext } from "../voting/VotingProvider";
import type { YarrowbyEvent } from "./events";

/** Gives what lays an event of the player into the show's states. */
export function useYarrowbyEventHandler() {
  const { setChannelState } = useChannelContext();
  const { setCommerceState } = useCommerceContext();
  const { setVotingState } = useVotingContext();
  const { setChatState, onChatError } = useChatContext();
  const { setVideoState } = useVideoContext();
  const { setVideoTimeState } = useVideoTimeContext();
  const { setUIState } = useUIContext();

  return ({ name, payload }: YarrowbyEvent) => {
    switch (name) {
      case "channel:channelUpdated":
        return setChannelState(payload);
      case "channel:error":
        return setChannelState({ error: { code: channelErrorOf(payload.error?.errorCode) } });

      case "video:playingChange": {
        const { isPlaying = false, alreadyPlayed = false } = payload;
        return setVideoState({ isPlaying, alreadyPlayed });
      }
      case "video:timeChange": {
        // A live film has no length.
        const { currentTime, duration } = payload;
        return setVideoTimeState({ currentTime: currentTime ?? 0, duration: duration ?? 0 });
      }
      case "video:error":
        return setVideoState({ error: payload.error });

      case "commerce:saleActiveState": {
        const { saleActive, featuredProductId, activeSaleId } = payload;
        if (saleActive === undefined) return;
        return setCommerceState({ saleActive, featuredProductId, activeSaleId });
      }
      case "commerce:saleProducts": {
        const productIds = payload.saleProducts?.map(({ decodedId }) => decodedId);
        return productIds && setCommerceState({ productIds });
      }
      case "commerce:discountCode": {
        const { discountCode, discountType } = payload;
        return setCommerceState({ discountCode, discountType });
      }

      case "chat:messages":
        return setChatState({ messages: payload.messages });
      case "chat:displayName":
        return setChatState({ displayName: payload.displayName });
      case "chat:writeReady":
        return setChatState({ writeReady: payload.ready });
      case "chat:availability":
        return setChatState({ available: payload.enabled && !payload.hidden });
      case "chat:error": {
        const { error } = payload;
        if (!error) return;
        onChatError(error);
        if (error.code === ChatErrorCode.QUOTA_LIMIT_REACHED) {
          setUIState({ dismissableError: { code: error.code } });
        }
        return;
      }

      case "voting:activeQuestionChange":
        return setVotingState({ activeQuestion: payload.activeQuestion ?? undefined });
    }
  };
}

function channelErrorOf(errorCode: number | undefined) {
  if (errorCode === 400) return ChannelErrorCode.OUTDATED_VERSION;
  return errorCode === 404 ? ChannelErrorCode.CHANNEL_NOT_FOUND : ChannelErrorCode.UNKNOWN;
}
