/*
 * Runs the connecting of a partner from press to toast. It asks the server for an authorization
 * address, wraps that in a pay address, opens the result in the browser and reads the outcome from
 * the address that the browser comes back with. The lists are fetched again after the visit and
 * whenever the app becomes active. Failures on the way are thrown and end in one error toast.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useMountedRef } from "@/core/state/hooks";
import { parseUrl } from "@/core/url";
import { useLazyPayUrl } from "@/features/pay/payUrl/usePayUrl";
import { useOnAppActivate } from "@/platform/appState";
import { authBrowser, returnAddress } from "@/platform/authBrowser";
import { openInOtherApp } from "@/platform/otherApps";
import { useToast } from "@/shared/components/toast/useToast";
import { refetchConnections } from "./connectionLists";
import { GenerateClientConnectionAuthorizationLinkDocument } from "./connections.generated";

const RETURN_ADDRESS = returnAddress("auth/external-connection");

/** Lets the user connect a partner on the partner's own page, and tells them how that went. */
export function useAccountConnection(handle: string) {
  const client = useApolloClient();
  const askPayUrl = useLazyPayUrl();
  const { showInfo, showError } = useToast();
  const mounted = useMountedRef();
  const [connectionLoading, setConnectionLoading] = useState(false);
  // Some phones show the page in another app.
  useOnAppActivate(() => refetchConnections(client));

  /** Both addresses work only for a while, and once. */
  async function askAddress() {
    const { data } = await client.mutate({
      mutation: GenerateClientConnectionAuthorizationLinkDocument,
      variables: { handle },
    });
    const { authorizationUrl, userErrors } = data?.generateClientConnectionAuthorizationLink ?? {};
    if (userErrors?.length || !authorizationUrl) {
      throw new Error(userErrors?.[0]?.message || "There is no address to connect the partner at");
    }
    // The authorization address becomes the redirect target of the pay address, so the two must be
    // asked for in this order.
    const answer = await askPayUrl({ redirectUrl: authorizationUrl });
    if (!answer.data?.payUrl) {
      throw new Error("The partner's page can't be opened with the user signed in", { cause: answer.error });
    }
    return answer.data.payUrl;
  }

  /** Whether the partner was connected; false also when nobody knows yet. */
  async function connect(): Promise<boolean> {
    const address = await askAddress();
    // The user has gone on to something else.
    if (!mounted.current) return false;
    authBrowser.close();
    // What happens in another app isn't reported back, so this gives false without a toast. The
    // refetch on activation picks up the result.
    if (!(await authBrowser.isAvailable())) {
      await openInOtherApp(address);
      return false;
    }
    const returned = await authBrowser.open(address, RETURN_ADDRESS);
    // Comes before the outcome is looked at, because a user who closed the page may have connected
    // the partner already.
    refetchConnections(client);
    if (!returned) return false;
    // A return with "?error=access_denied" is a refusal; the bare return address is a success.
    const isRefused = parseUrl(returned).query.error !== undefined;
    if (isRefused) showError(t("Account.AccountConnections.ConnectError"));
    else showInfo(t("Account.AccountConnections.ConnectSuccess"));
    return !isRefused;
  }

  return {
    connectionLoading,
    // Calls onSuccess only after a confirmed connection.
    async openConnectionPopup(onSuccess?: () => void) {
      setConnectionLoading(true);
      try {
        if (await connect()) onSuccess?.();
      } catch (error) {
        bugsnag.error(error);
        showError(t("Account.AccountConnections.ConnectError"));
      } finally {
        setConnectionLoading(false);
      }
    },
  };
}
