import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { toConversationGid } from "@/features/agent/conversationIds";
import { useAgent } from "@/shop/agent/agentContext";

interface Options {
  /** Of the screen that shows it. */
  routeKey: string;
  /** Without one the server makes a new conversation. */
  conversationId?: string;
}

/** The conversation of one screen. The tab bar sends further questions to that of the screen in front. */
export function useOpenConversation({ routeKey, conversationId }: Options) {
  const { conversationToContinueIn, actions } = useAgent();
  const isFocused = useIsFocused();
  const [conversation, setConversation] = useState<{ id?: string; title?: string }>(() => ({
    id: conversationId && toConversationGid(conversationId),
  }));
  const known = useRef<Promise<string | undefined>>(undefined);

  const { send } = useActions(() => ({
    /** Gives the new one's id, or nothing where the page has to make it. */
    begin() {
      setConversation({});
      const made: Promise<string | undefined> = actions
        .createConversation()
        .catch(() => null)
        .then((id) => {
          if (!id) return undefined;
          const gid = toConversationGid(id);
          // Another one may have been begun meanwhile.
          if (known.current === made) setConversation(({ title }) => ({ id: gid, title }));
          return gid;
        });
      known.current = made;
      return made;
    },
    /** The id, once that is known. */
    whenKnown: async () => (await known.current) ?? conversation.id,
    setId(id: string) {
      const gid = toConversationGid(id);
      setConversation((former) => (former.id === gid || !former.id ? { ...former, id: gid } : { id: gid }));
    },
    setTitle: (title: string) => setConversation((former) => ({ ...former, title })),
  }));

  useEffect(() => {
    if (!conversationId) void send.begin();
  }, [conversationId, send]);

  const { id, title } = conversation;
  useEffect(() => {
    const isOwn = conversationToContinueIn.peek()?.navigationRouteKey === routeKey;
    if (!isFocused && !isOwn) return;
    actions.setConversationToContinueIn({ conversationId: id, title, navigationRouteKey: routeKey });
  }, [isFocused, id, title, routeKey, conversationToContinueIn, actions]);
  useEffect(
    () => () => {
      if (conversationToContinueIn.peek()?.navigationRouteKey !== routeKey) return;
      actions.setConversationToContinueIn(undefined);
    },
    [routeKey, conversationToContinueIn, actions],
  );
  return { ...conversation, ...send };
}
