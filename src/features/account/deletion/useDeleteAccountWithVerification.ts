import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { forgetUser } from "@/network/session/forgetUser";
import { emitSignOutSignal } from "@/network/tokens/signOutSignal";
import { useToast } from "@/shared/components/toast/useToast";
import { UserDeleteCompleteDocument, UserDeleteInitiateDocument } from "./deletion.generated";

type Payload = { userErrors: readonly { code: string | null; message: string }[] } | null | undefined;

const NO_ANSWER = "NO_ANSWER";

/** Keeps whose account may be gone already: the server didn't say what became of their code. */
const UNANSWERED_FOR = "deletionUnansweredFor";

/** Deletes the user's account, in two steps. Neither fails: they tell the user what is in the way, and give false. */
export function useDeleteAccountWithVerification() {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { userId } = useAuthentication();
  const { showError, showErrorWithNetworkCheck } = useToast();

  function showRefusal(code: string) {
    if (code === "USER_HAS_PENDING_INSTALLMENTS") {
      navigation.navigate("Account.Delete", { hasInstallments: true }, { pop: true });
    } else if (refusalsWithText.includes(code)) {
      showError(t(`Account.AccountDeletion.Refusals.${code}`));
    } else {
      showErrorWithNetworkCheck();
    }
  }

  /** An earlier code has done it, and only its answer was lost. */
  async function wasDoneBefore(refusal: string | undefined) {
    if (refusal !== "USER_NOT_FOUND") return false;
    const id = await getPersistedState<string>(UNANSWERED_FOR);
    return id !== null && id === userId.peek();
  }

  async function confirmDeletion() {
    // Now, since the app may be closed before the user has read that it is done.
    await forgetUser();
    if (navigation.isFocused()) navigation.navigate("Account.DeleteConfirmation");
    // Who has left meanwhile must not go on in an account that is gone.
    else emitSignOutSignal();
  }

  const { send } = useActions(() => ({
    /** Has a code sent to the user. */
    async handleDeleteAccountInitiate() {
      const refusal = await refusalIn(async () => {
        const { data } = await client.mutate({ mutation: UserDeleteInitiateDocument });
        return data?.userDeleteInitiate;
      });
      if (await wasDoneBefore(refusal)) await confirmDeletion();
      else if (refusal) showRefusal(refusal);
      return !refusal;
    },

    /** Leads on to the confirmation once the account is gone. */
    async handleDeleteAccountComplete(code: string) {
      const refusal = await refusalIn(async () => {
        const { data } = await client.mutate({ mutation: UserDeleteCompleteDocument, variables: { code } });
        return data?.userDeleteComplete;
      });
      if (refusal === NO_ANSWER) setPersistedState(UNANSWERED_FOR, userId.peek() ?? null);
      if (refusal && !(await wasDoneBefore(refusal))) {
        showRefusal(refusal);
        return false;
      }
      await confirmDeletion();
      return true;
    },

    handleSignOut: emitSignOutSignal,
  }));
  return send;
}

const refusalsWithText = [
  "INVALID_DELETION_CODE",
  "LIMIT_EXCEEDED",
  "TOVO_ACCOUNT_DELETION_DISABLED",
  "USER_HAS_TOVO_CASH_NEGATIVE_BALANCE",
];

/** Why the server doesn't do it; undefined when it does. */
async function refusalIn(request: () => Promise<Payload>): Promise<string | undefined> {
  try {
    const payload = await request();
    if (!payload) return NO_ANSWER;
    const [refusal] = payload.userErrors;
    return refusal && (refusal.code ?? "UNKNOWN_ERROR");
  } catch (error) {
    bugsnag.warn(error);
    return NO_ANSWER;
  }
}
