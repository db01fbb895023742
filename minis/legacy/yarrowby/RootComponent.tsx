import { ChatProvider } from "./chat/ChatProvider";
import { CommerceProvider } from "./commerce/CommerceProvider";
import { HomeScreen } from "./HomeScreen";
import { ChannelProvider } from "./state/ChannelProvider";
import { UIProvider } from "./state/UIProvider";
import { VideoProvider } from "./state/VideoProvider";
import { VideoTimeProvider } from "./state/VideoTimeProvider";
import { VotingProvider } from "./voting/VotingProvider";

/** A store's live show, or the recording of one. */
export const RootComponent = () => (
  <ChannelProvider>
    <CommerceProvider>
      <VotingProvider>
        <ChatProvider>
          <VideoProvider>
            <VideoTimeProvider>
              <UIProvider>
                <HomeScreen />
              </UIProvider>
            </VideoTimeProvider>
          </VideoProvider>
        </ChatProvider>
      </VotingProvider>
    </CommerceProvider>
  </ChannelProvider>
);
