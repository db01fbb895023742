import type { ApolloClient } from "@apollo/client";
import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";
import {
  type UserOnboardingEntryPointEnum,
  type UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { clipboard } from "@/platform/clipboard";
import { storeOnboardingAssets } from "./onboardingAssets";
import { UserOnboardingStepCompleteDocument } from "./onboardingStepComplete.generated";
import type { StepCompletion } from "./step";

/** Without a step in it the server knows no further one. */
export interface NextStep {
  nextStep?: UserOnboardingStepEnum;
  remainingStepsCount?: number;
}

/** Reports a completed step. "refused" is the server's word; "unreachable" leaves open what became of the call. */
export async function fetchNextStep(
  client: ApolloClient,
  { completedStepName, reason, result, showLoading: _, ...flags }: StepCompletion,
  onboardingEntryPoint: UserOnboardingEntryPointEnum | undefined,
): Promise<NextStep | "refused" | "unreachable"> {
  const [forcedFlow, stringInClipboard] = await Promise.all([
    getPersistedState<string>("forcedOnboardingFlow"),
    // Where the app may not look, there is nothing for it.
    clipboard.hasText().catch(() => false),
  ]);
  const variables = {
    ...flags,
    step: completedStepName,
    reason: reason ?? UserOnboardingStepReasonEnum.NO_REASON,
    result: result ?? UserOnboardingStepResultEnum.SUCCESS,
    onboardingEntryPoint,
    preferredOnboardingFlowId: forcedFlow || undefined,
    stringInClipboard,
  };
  const { data, error } = await client.mutate({
    mutation: UserOnboardingStepCompleteDocument,
    errorPolicy: "all",
    variables,
  });
  const answer = data?.userOnboardingStepComplete;
  if (answer?.step) {
    storeOnboardingAssets(answer.assets);
    setPersistedState("onboardingSessionUuid", answer.onboardingSessionUuid || null);
    return { nextStep: answer.step, remainingStepsCount: answer.remainingStepsCount ?? undefined };
  }
  if (error) return CombinedGraphQLErrors.is(error) || ServerError.is(error) ? "refused" : "unreachable";
  return answer?.userErrors.length ? "refused" : {};
}
