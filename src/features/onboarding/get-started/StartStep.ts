import { UserOnboardingStepEnum } from "@app/schema";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { checkPermissions } from "@/platform/notifications";
import type { StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";

const nothing = () => undefined;

/** Asks the server for the first real step, which depends on what the phone knows already. */
export function StartStep({ onCompleteStep }: StepComponentProps) {
  useStepSetup({
    stepName: UserOnboardingStepEnum.START,
    async onStart() {
      const [email, permission] = await Promise.all([
        KeychainStorage.get("syncedUserEmail", "true").catch(nothing),
        checkPermissions().catch(nothing),
      ]);
      await onCompleteStep({
        completedStepName: UserOnboardingStepEnum.START,
        showLoading: false,
        keychainEmailPresent: Boolean(email),
        pushNotificationsEnabled: permission === "authorized",
      });
    },
  });
  return null;
}
