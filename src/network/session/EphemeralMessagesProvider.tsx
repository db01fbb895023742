import { useApolloClient } from "@apollo/client/react";
import type { EphemeralMessageHandleEnum } from "@app/schema";
import { createContext, type ReactNode, useContext, useMemo } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "./authentication";
import {
  EphemeralMessageMarkAsNotViewedDocument,
  EphemeralMessageMarkAsViewedDocument,
  EphemeralMessagesDocument,
  type EphemeralMessagesQuery,
} from "./ephemeralMessages.generated";

type EphemeralMessage = NonNullable<EphemeralMessagesQuery["currentUser"]>["ephemeralMessages"][number];

interface EphemeralMessages {
  /** Absent until loaded. A message that is not among them has not been viewed. */
  ephemeralMessages: readonly EphemeralMessage[] | undefined;
  /** False after a failure too. */
  areEphemeralMessagesLoading: boolean;
  refetchEphemeralMessages: () => Promise<unknown>;
  /** Never fails; gives nothing when the server did not take it in. */
  ephemeralMessageMarkAsViewed: (
    handle: EphemeralMessageHandleEnum,
  ) => Promise<{ ephemeralMessage: EphemeralMessage | null } | undefined>;
  ephemeralMessageMarkAsNotViewed: (
    handles: EphemeralMessageHandleEnum[],
  ) => Promise<{ ephemeralMessages: EphemeralMessage[] | null | undefined }>;
}

const EphemeralMessagesContext = createContext<EphemeralMessages | null>(null);

/** Which of the one-time tooltips, banners and badges the user has seen, on any of their devices. */
export function useEphemeralMessages() {
  const messages = useContext(EphemeralMessagesContext);
  if (!messages) throw new Error("useEphemeralMessages must be used within an EphemeralMessagesProvider");
  return messages;
}

export function EphemeralMessagesProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { isLoggedIn } = useAuthentication();
  const { data, loading, refetch } = useQuery(EphemeralMessagesDocument, {
    fetchPolicy: "cache-and-network",
    skip: !isLoggedIn.value,
    useDefaultErrorHandling: false,
  });
  const { send } = useActions(() => ({
    refetchEphemeralMessages: () => refetch(),

    async ephemeralMessageMarkAsViewed(handle: EphemeralMessageHandleEnum) {
      try {
        const { data: answer } = await client.mutate({
          mutation: EphemeralMessageMarkAsViewedDocument,
          variables: { handle },
        });
        const { ephemeralMessage, userErrors } = answer?.ephemeralMessageMarkAsViewed ?? {};
        if (!userErrors || userErrors.length > 0) return;
        if (ephemeralMessage) remember([ephemeralMessage]);
        return { ephemeralMessage: ephemeralMessage ?? null };
      } catch {
        // The user sees the message once more, another time.
      }
    },

    async ephemeralMessageMarkAsNotViewed(handles: EphemeralMessageHandleEnum[]) {
      const { data: answer } = await client.mutate({
        mutation: EphemeralMessageMarkAsNotViewedDocument,
        variables: { handles },
      });
      const { ephemeralMessages, userErrors = [] } = answer?.ephemeralMessageMarkAsNotViewed ?? {};
      if (userErrors.length > 0) {
        throw new Error(`User errors from mutation response: ${JSON.stringify(userErrors)}`);
      }
      remember(ephemeralMessages ?? []);
      return { ephemeralMessages };
    },
  }));

  /** The messages have no id by which the cache could find them. */
  function remember(changed: EphemeralMessage[]) {
    const handles = new Set(changed.map(({ handle }) => handle));
    client.cache.updateQuery({ query: EphemeralMessagesDocument }, (cached) => {
      if (!cached?.currentUser) return;
      const others = cached.currentUser.ephemeralMessages.filter(({ handle }) => !handles.has(handle));
      return { currentUser: { ...cached.currentUser, ephemeralMessages: [...others, ...changed] } };
    });
  }

  useEventBusConsumer({
    eventId: "user_registered",
    observer: () => {
      // Whoever shows a message does without the list as well.
      if (isLoggedIn.peek()) refetch().catch(() => undefined);
    },
  });

  const ephemeralMessages = data?.currentUser?.ephemeralMessages;
  const areEphemeralMessagesLoading = loading && !ephemeralMessages;
  const messages = useMemo(
    () => ({ ephemeralMessages, areEphemeralMessagesLoading, ...send }),
    [ephemeralMessages, areEphemeralMessagesLoading, send],
  );
  return <EphemeralMessagesContext value={messages}>{children}</EphemeralMessagesContext>;
}
