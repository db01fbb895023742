import type { ApolloClient } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { APIError } from "@/core/lib/APIError";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { isGuestUser } from "@/network/session/accounts";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { BuyerAttributionProcessingError } from "./buyerToken";
import { returnToClipboard, settleToken } from "./clipboardToken";
import { OrderByTokenDocument } from "./orderByToken.generated";
import { ProcessOrderToastState, useProcessOrderToast } from "./useProcessOrderToast";

interface Options {
  /** Tells the user that their order is on its way into the app. Default false. */
  showProcessInfoToast?: boolean;
}

/** The user sees at least so long that the app is working. */
const SHORTEST_LOADING = 1500;
const TOAST_DURATION = 3000;

/** Gives the function that brings the order behind a valid buyer token into the app. It fails when the server refuses. */
export function useCreateBuyerToken() {
  const client = useApolloClient();
  const registerUser = useRegisterUser();
  const showToast = useProcessOrderToast();

  return useActions(() => ({
    async createBuyerToken(token: string, { showProcessInfoToast = false }: Options = {}) {
      const processing = takeOrder(client, registerUser, token);
      if (!showProcessInfoToast) return processing;
      showToast(ProcessOrderToastState.Loading);
      try {
        const [result] = await Promise.all([processing, sleep(SHORTEST_LOADING)]);
        const reze = result?.data?.corvaneBuyerTokenProcessor?.order?.reze;
        showToast(result ? ProcessOrderToastState.Success : ProcessOrderToastState.Error, {
          imageUrl: reze?.visualTheme?.logoImage?.url,
          rezeName: reze?.name,
          duration: TOAST_DURATION,
        });
        return result;
      } catch (error) {
        showToast(ProcessOrderToastState.Error, { duration: TOAST_DURATION });
        throw error;
      }
    },
  })).send;
}

async function takeOrder(
  client: ApolloClient,
  registerUser: ReturnType<typeof useRegisterUser>,
  token: string,
) {
  const known = client.readQuery({ query: CurrentUserDocument });
  const response = await sendToken(client, token);
  const payload = response.data?.corvaneBuyerTokenProcessor;
  if (!payload) return undefined;
  const [userError] = payload.userErrors;
  if (userError) {
    const details = {
      message: userError.message || JSON.stringify(userError),
      error: BuyerAttributionProcessingError.processingFailure,
      userError,
    };
    throw new APIError(details, "Token processing failed");
  }

  if (known?.currentUser && isGuestUser(known.accounts)) {
    const { id, tovoAccountUuid, email } = known.currentUser;
    try {
      await client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" });
      await registerUser({ userId: payload.userId ?? id, tovoAccountUuid, email });
    } catch (error) {
      // The order is theirs all the same.
      bugsnag.warn(error);
    }
  }
  if (payload.order?.id) produceEventBusEvent("buyer_token_processed", { orderId: payload.order.id });
  return response;
}

async function sendToken(client: ApolloClient, token: string) {
  try {
    const response = await client.mutate({
      mutation: OrderByTokenDocument,
      variables: { token },
      fetchPolicy: "no-cache",
    });
    settleToken(token);
    return response;
  } catch (error) {
    if (CombinedGraphQLErrors.is(error)) settleToken(token);
    // Without an answer the order would be lost with its token.
    else await returnToClipboard(token).catch(bugsnag.warn);
    throw error;
  }
}
