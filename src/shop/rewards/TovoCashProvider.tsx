import { useApolloClient } from "@apollo/client/react";
import { type ReactNode, useEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions, useConst } from "@/core/state/hooks";
import { useAuthentication } from "@/network/session/authentication";
import { useOnAppActivate } from "@/platform/appState";
import { PayTovoCashBalanceDocument, TovoCashInfoDocument } from "./cash.generated";
import { cashBackRate, extractPayTovoCashBalance } from "./cashBalance";
import { refreshCash, TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "./refreshCash";
import { TovoCashContext } from "./useTovoCash";

/** Asks the server for the user's cash, once for everybody who reads it. */
export function TovoCashProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { isLoggedIn, userId } = useAuthentication();
  const { send } = useActions(() => ({
    refresh: () => (isLoggedIn.peek() ? refreshCash(client) : undefined),
  }));

  const user = userId.value;
  useEffect(() => {
    if (user) void send.refresh();
  }, [user, send]);
  useOnAppActivate(send.refresh);
  // A guest who signs in can keep their id.
  useEventBusConsumer({
    eventIds: ["user_registered", ...TOVO_CASH_OFFER_ELIGIBILITY_CHANGES],
    observer: () => void send.refresh(),
  });

  const value = useConst(() => ({
    getAvailableTovoCash() {
      // Who earns nothing takes no part, also with a balance that they were given.
      if (!cashBackRate(client.readQuery({ query: TovoCashInfoDocument }))) return undefined;
      const known = client.readQuery({ query: PayTovoCashBalanceDocument });
      return extractPayTovoCashBalance(known?.payTovoCashBalance).availableTovoCash;
    },
  }));
  return <TovoCashContext value={value}>{children}</TovoCashContext>;
}
