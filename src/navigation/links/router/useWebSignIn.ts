/*
 * Runs the wallet sign-in and deals with its outcome. A user who is not unverified is announced by
 * an event and returned; for an unverified one the address is stored on the guest account and a
 * sign-in by email is started.
 */
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useMutation } from "@/network/hooks/useMutation";
import { hasExternalOrderSource } from "@/network/session/accounts";
import { useIdentityData } from "@/network/session/useIdentityData";
import { useEmailSignIn } from "@/network/signIn/useEmailSignIn";
import { useSignInWithProvider } from "@/network/signIn/useSignInWithProvider";
import { GuestUserAccountEmailUpdateDocument } from "./webSignIn.generated";

/** Signs the user in by the wallet's web page. One whose address is not verified gets a mail instead. */
export function useWebSignIn() {
  const { accounts, refetch } = useIdentityData();
  const signInWithProvider = useSignInWithProvider();
  const { signIn: signInByEmail } = useEmailSignIn();
  const [updateGuestEmail] = useMutation(GuestUserAccountEmailUpdateDocument);

  return async ({ emailHint, pageType }: { emailHint?: string; pageType: PageType }) => {
    // Ends with undefined before any sign-in starts, whereas a sign-in without a result answers
    // null.
    if (hasExternalOrderSource(accounts ?? [])) return;
    const result = await signInWithProvider({
      provider: "tovo-pay",
      pageType,
      updateCache: true,
      emailHint,
    });
    if (!result) return null;

    const { userState, email, user } = result;
    // An unverified result without an address also goes this way, as there is nowhere to send a
    // mail.
    if (userState !== "unverified" || !email) {
      if (!user?.id) return;
      produceEventBusEvent("account_automated_with_tovo");
      return user;
    }
    // Awaited so that the refetch sees the new address. A failure is reported but does not stop
    // the mail.
    await updateGuestEmail({ variables: { email } }).catch(bugsnag.error);
    refetch().catch(() => undefined); // The query's own error handling tells of it.
    signInByEmail(email).catch((error) => bugsnag.error(`Pay sign in email verification error: ${error}`));
  };
}
