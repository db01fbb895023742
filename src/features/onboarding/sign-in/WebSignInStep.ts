import {
  UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import { Platform } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { sleep } from "@/core/lib/sleep";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { useGetUserEmail } from "@/network/session/useIdentityData";
import { useSignInWithProvider } from "@/network/signIn/useSignInWithProvider";
import { log } from "@/observability/metrics";
import { setHasWebSignInBeenSkipped } from "../flow/smartOnboardingState";
import type { StepCompletion, StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";
import { useUpdateGuestUserEmail } from "./useUpdateGuestUserEmail";

const { PASSKEYS, WEB_SIGN_IN } = UserOnboardingStepEnum;
const { ERROR, FAILURE, SKIPPED, SUCCESS } = UserOnboardingStepResultEnum;

/** iOS shows no browser while the passkeys' prompt is still closing. */
const AFTER_PASSKEYS = 250;

const nothing = () => undefined;

/** Signs the user in on the wallet's page. The screen before stays in view. */
export function WebSignInStep({ onCompleteStep, completedStepName }: StepComponentProps) {
  const { getUserEmail } = useGetUserEmail();
  const signInWithProvider = useSignInWithProvider();
  const { updateGuestUserEmail } = useUpdateGuestUserEmail();

  /** Without it the wallet's page asks for the address. */
  async function findEmail() {
    const email = await getUserEmail().catch(nothing);
    const synced = email || (await KeychainStorage.get("syncedUserEmail", "true").catch(nothing));
    return synced ? String(synced) : undefined;
  }

  async function signIn(): Promise<Pick<StepCompletion, "reason" | "result">> {
    if (Platform.OS === "ios" && completedStepName === PASSKEYS) await sleep(AFTER_PASSKEYS);
    const answer = await signInWithProvider({
      provider: "tovo-pay",
      pageType: PageType.SmartOnboardingGetStarted,
      updateCache: true,
      emailHint: await findEmail(),
    });
    if (!answer) {
      await setHasWebSignInBeenSkipped(true);
      return { reason: UserOnboardingStepReasonEnum.USER_SKIPPED, result: SKIPPED };
    }
    const { userState, email, user } = answer;
    if (userState !== "unverified") return { result: user?.id ? SUCCESS : ERROR };
    try {
      if (email) await updateGuestUserEmail(email);
      return { result: FAILURE };
    } catch (cause) {
      log(new Error("Failed to update guest user email", { cause }));
      return { result: ERROR };
    }
  }

  useStepSetup({
    stepName: WEB_SIGN_IN,
    async onStart() {
      const outcome = await signIn().catch((error) => {
        bugsnag.warn(error);
        return { result: ERROR };
      });
      await onCompleteStep({ completedStepName: WEB_SIGN_IN, showLoading: false, ...outcome });
    },
  });
  return null;
}
