import { type ReactNode, useEffect, useEffectEvent } from "react";
import { useChatContext } from "../chat/ChatProvider";
import { useCommerceContext } from "../commerce/CommerceProvider";
import { useVotingContext } from "../voting/VotingProvider";
import { useChannelContext } from "./ChannelProvider";
import type { ChannelError, ChatError, CommerceError } from "./errors";
import { createShowContext, type MergeState, useMergedState } from "./showState";

/** What lies open over the show: one at a time. */
export const MENU_STATE = {
  closed: 0,
  commerce: 1,
  voting: 2,
  chatTextInput: 3,
  chatNameInput: 4,
} as const;

interface ChosenState {
  currentMenu: (typeof MENU_STATE)[keyof typeof MENU_STATE];
  dismissableError?: ChatError;
}
interface UIContextValue {
  uiState: ChosenState & { fatalError?: CommerceError | ChannelError };
  setUIState: MergeState<ChosenState>;
}

const [UIContext, useUIContext] = createShowContext<UIContextValue>("UI");

export { useUIContext };

export function UIProvider({ children }: { children: ReactNode }) {
  const [chosen, setUIState] = useMergedState<ChosenState>({ currentMenu: MENU_STATE.closed });
  const { channelState } = useChannelContext();
  const { commerceState } = useCommerceContext();
  const { activeQuestion } = useVotingContext().votingState;
  const { available: isChatAvailable, displayName } = useChatContext().chatState;
  const { currentMenu } = chosen;

  const isChatMenu = currentMenu === MENU_STATE.chatTextInput || currentMenu === MENU_STATE.chatNameInput;
  const isWithdrawn =
    (currentMenu === MENU_STATE.commerce && !commerceState.commerceAvailable) ||
    (currentMenu === MENU_STATE.voting && !activeQuestion) ||
    (isChatMenu && !isChatAvailable);
  useEffect(() => {
    if (isWithdrawn) setUIState({ currentMenu: MENU_STATE.closed });
  }, [isWithdrawn, setUIState]);

  // The player can send a question again; whoever has closed it has done with it.
  const question =
    activeQuestion && [activeQuestion.text, ...activeQuestion.answers.map(({ id }) => id)].join("\n");
  const showQuestion = useEffectEvent(() => {
    if (question !== undefined && currentMenu === MENU_STATE.closed) {
      setUIState({ currentMenu: MENU_STATE.voting });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question comes up once.
  useEffect(() => showQuestion(), [question]);

  const goOnWriting = useEffectEvent(() => {
    if (displayName && currentMenu === MENU_STATE.chatNameInput) {
      setUIState({ currentMenu: MENU_STATE.chatTextInput });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the player has taken the name.
  useEffect(() => goOnWriting(), [displayName]);

  const uiState = { ...chosen, fatalError: commerceState.error ?? channelState.error };
  return <UIContext value={{ uiState, setUIState }}>{children}</UIContext>;
}
