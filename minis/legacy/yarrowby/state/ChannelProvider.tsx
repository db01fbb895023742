import type { ReactNode } from "react";
import type { ChannelError } from "./errors";
import { createShowContext, type MergeState, useMergedState } from "./showState";

export const ENDED = "ended";

/** Whatever the player tells of the channel; these are read. */
interface ChannelState {
  /** Width and height, such as "16:9". */
  aspectRatio?: string;
  broadcastTitle?: string;
  /** `ENDED` after the show. */
  status?: string;
  error?: ChannelError;
}

interface ChannelContextValue {
  channelState: ChannelState;
  setChannelState: MergeState<ChannelState>;
}

const [ChannelContext, useChannelContext] = createShowContext<ChannelContextValue>("Channel");

export { useChannelContext };

export function ChannelProvider({ children }: { children: ReactNode }) {
  const [channelState, setChannelState] = useMergedState<ChannelState>({});
  return <ChannelContext value={{ channelState, setChannelState }}>{children}</ChannelContext>;
}
