import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useEmailSignIn } from "@/network/signIn/useEmailSignIn";
import { useToast } from "@/shared/components/toast/useToast";

interface Request {
  email: string;
  /** Where it is asked for. */
  page: PageType;
}

/** Has a sign-in link mailed. Answers whether it was: only then is there something to look for in the mailbox. */
export function useEmailSignInWithCheckEmailNavigation() {
  const { reportEvent } = useQuillet();
  const { signIn } = useEmailSignIn();
  const { showError } = useToast();
  const { send } = useActions(() => ({
    async signInWithEmail({ email, page }: Request): Promise<boolean> {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.SignInOneTovoEmailInitiated,
        pageType: page,
        isSystemEvent: true,
      });
      try {
        await signIn(email);
        return true;
      } catch (error) {
        bugsnag.warn(error);
        const hasTooMany = (error as Error).message === "too_many_alias_email_sign_ups";
        showError(hasTooMany ? t("Account.MainPage.SignInErrors.TooManyAliases") : undefined);
        return false;
      }
    },
  }));
  return send.signInWithEmail;
}
