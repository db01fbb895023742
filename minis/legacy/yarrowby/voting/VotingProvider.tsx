import { type ReactNode, useEffect, useState } from "react";
import type { Question } from "../player/events";
import type { WebViewActions } from "../player/WebViewActions";
import { createShowContext, type MergeState, useMergedState } from "../state/showState";

interface VotingState {
  activeQuestion?: Question;
  /** Of a question with a single vote. */
  answerIdChosen?: string;
  votesCast: number;
}
type VotingActions = Pick<WebViewActions, "vote">;

interface VotingContextValue extends VotingActions {
  votingState: VotingState;
  setVotingState: MergeState<VotingState>;
  setupVotingWebViewActions: (actions: VotingActions) => void;
}

const [VotingContext, useVotingContext] = createShowContext<VotingContextValue>("Voting");

export { useVotingContext };

export function VotingProvider({ children }: { children: ReactNode }) {
  const [votingState, setVotingState] = useMergedState<VotingState>({ votesCast: 0 });
  const [actions, setupVotingWebViewActions] = useState<VotingActions>();
  const { activeQuestion } = votingState;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each question begins anew, also one that is sent again.
  useEffect(
    () => setVotingState({ answerIdChosen: undefined, votesCast: 0 }),
    [activeQuestion, setVotingState],
  );

  function vote(answerId: string) {
    if (!activeQuestion || !actions) return;
    actions.vote(answerId);
    setVotingState(({ votesCast, answerIdChosen }) => ({
      votesCast: votesCast + 1,
      answerIdChosen: activeQuestion.maxVotesAllowed === 1 ? answerId : answerIdChosen,
    }));
  }
  return (
    <VotingContext value={{ votingState, setVotingState, setupVotingWebViewActions, vote }}>
      {children}
    </VotingContext>
  );
}
