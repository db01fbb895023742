import { randomUUID } from "node:crypto";
import type { Answers } from "../schema.mts";

interface Completion {
  step: string;
  onboardingEntryPoint?: string | null;
  /** Steps with commas between them, to try any way into the app. "NONE" answers without a step. */
  preferredOnboardingFlowId?: string | null;
}

/** Where the user comes out, by where they went in. */
const ends: Record<string, string> = {
  ACCOUNT_SCREEN: "ACCOUNT_SCREEN",
  ORDERS_SCREEN: "ORDERS_SCREEN",
  TOVO_WEEK: "TOVO_WEEK",
};

function flowOf({ preferredOnboardingFlowId, onboardingEntryPoint }: Completion) {
  const end = ends[onboardingEntryPoint ?? ""] ?? "HOME";
  const usual = end === "HOME" ? ["GET_STARTED"] : ["WEB_SIGN_IN"];
  return [...(preferredOnboardingFlowId?.split(",").map((step) => step.trim()) ?? usual), end];
}

const answers: Answers = {
  Mutation: {
    /** The steps that are still to come begin behind the completed one; behind START, which is in no list, all do. */
    userOnboardingStepComplete: (_, completion: Completion) => {
      const flow = flowOf(completion);
      const steps = flow.slice(flow.indexOf(completion.step) + 1);
      const step = steps[0] ?? flow.at(-1);
      return {
        step: step === "NONE" ? null : step,
        onboardingSessionUuid: randomUUID(),
        remainingStepsCount: Math.max(steps.length - 2, 0),
        assets: [],
        userErrors: [],
      };
    },
  },
};
export default answers;
