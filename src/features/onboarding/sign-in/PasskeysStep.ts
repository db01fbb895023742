import {
  UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { usePasskeyLogin } from "@/features/passkeys/usePasskeyLogin";
import { canceledErrorCodes, PasskeyErrorCode } from "@/platform/passkeys/errors";
import { useDeferredOSPToken } from "../buyer-token/useDeferredOSPToken";
import type { StepCompletion, StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";

const { INVALID_CONFIG, NOT_SUPPORTED, NOT_VISIBLE, USER_SKIPPED } = UserOnboardingStepReasonEnum;
const { ERROR, FAILURE, SKIPPED, SUCCESS } = UserOnboardingStepResultEnum;

type Outcome = Pick<StepCompletion, "reason" | "result">;

function outcomeOf(refusal: PasskeyErrorCode | undefined): Outcome {
  if (refusal && canceledErrorCodes.includes(refusal)) {
    return { reason: refusal === PasskeyErrorCode.Canceled ? USER_SKIPPED : NOT_VISIBLE, result: SKIPPED };
  }
  return refusal === PasskeyErrorCode.InvalidConfig
    ? { reason: INVALID_CONFIG, result: FAILURE }
    : { result: FAILURE };
}

interface Options {
  stepName: UserOnboardingStepEnum;
  pageType: PageType;
  onVerified?: () => Promise<unknown>;
}

/** Signs the user in with a passkey that the phone can offer at once. The screen before stays in view. */
function usePasskeyStep({ onCompleteStep }: StepComponentProps, { stepName, pageType, onVerified }: Options) {
  const { checkSupport, loginWithPasskey } = usePasskeyLogin();

  async function signIn(): Promise<Outcome> {
    if (!(await checkSupport())) return { reason: NOT_SUPPORTED, result: SKIPPED };
    const { userVerified, reason } = await loginWithPasskey({
      preferImmediatelyAvailableCredentials: true,
      pageType,
    });
    if (!userVerified) return outcomeOf(reason);
    onVerified?.().catch(bugsnag.warn);
    return { result: SUCCESS };
  }

  useStepSetup({
    stepName,
    async onStart() {
      const outcome = await signIn().catch((error): Outcome => {
        bugsnag.warn(error);
        return { result: ERROR };
      });
      await onCompleteStep({ completedStepName: stepName, showLoading: false, ...outcome });
    },
  });
}

export function PasskeysStep(props: StepComponentProps) {
  const pageType = PageType.SmartOnboardingGetStarted;
  const { deferOSPToken } = useDeferredOSPToken({ pageType });
  usePasskeyStep(props, {
    stepName: UserOnboardingStepEnum.PASSKEYS,
    pageType,
    // Who is known already needs no order's code to begin with.
    onVerified: () => deferOSPToken("smart_onboarding_passkey_login"),
  });
  return null;
}

export function PasskeysBrandUpliftStep(props: StepComponentProps) {
  usePasskeyStep(props, {
    stepName: UserOnboardingStepEnum.PASSKEYS_BRAND_UPLIFT,
    pageType: PageType.SmartOnboardingGetStartedBrandUplift,
  });
  return null;
}
