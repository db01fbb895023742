import { useApolloClient } from "@apollo/client/react";
import { useSignalEffect } from "@preact/signals-react";
import { type ReactNode, useMemo, useRef, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useAuthentication } from "@/network/session/authentication";
import { log } from "@/observability/metrics";
import { useOnAppActivate } from "@/platform/appState";
import type { ShoppingEvent } from "./shoppingEvent";
import { ShoppingEventsDocument } from "./shoppingEvents.generated";
import { ShoppingEventContext } from "./useShoppingEvent";

/** Keeps the running shopping event. The app's start fetches the first one. */
export function ShoppingEventProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { userId } = useAuthentication();
  const [event, setEvent] = useState<ShoppingEvent>();
  const [claimedHandles, setClaimedHandles] = useState<readonly string[]>([]);
  const lastUserId = useRef<string>(undefined);

  const { send } = useActions(() => ({
    async fetchShoppingEvent() {
      try {
        const { data } = await client.query({
          query: ShoppingEventsDocument,
          variables: { first: 1 },
          fetchPolicy: "network-only",
        });
        setEvent(data?.shoppingEvents[0]);
      } catch (error) {
        log(error, { message: "Cannot fetch shopping event" });
      }
    },
    renew() {
      void send.fetchShoppingEvent();
      setClaimedHandles([]);
    },
    renewWhenOver() {
      if (event?.endDate && Date.parse(event.endDate) <= Date.now()) send.renew();
    },
  }));

  useSignalEffect(() => {
    const id = userId.value;
    const before = lastUserId.current;
    lastUserId.current = id;
    if (!before || id === before) return;
    if (id) send.renew();
    // The next user has claimed nothing yet. The app's start fetches the event for them.
    else setClaimedHandles([]);
  });
  useOnAppActivate(send.renewWhenOver);
  useEventBusConsumer({
    eventId: "tovo_cash_campaign_claimed",
    observer: ({ handle }) =>
      setClaimedHandles((known) => (!handle || known.includes(handle) ? known : [...known, handle])),
  });

  const value = useMemo(() => {
    const isClaimed = !!event?.giveaway && claimedHandles.includes(event.giveaway.handle);
    return {
      shoppingEvent: isClaimed ? { ...event, giveaway: null } : event,
      fetchShoppingEvent: send.fetchShoppingEvent,
    };
  }, [event, claimedHandles, send]);
  return <ShoppingEventContext value={value}>{children}</ShoppingEventContext>;
}
