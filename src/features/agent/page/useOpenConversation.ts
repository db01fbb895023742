import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { toConversationGid } from "@/features/agent/conversationIds";
import { type ConversationToContinue, useAgent } from "@/shop/agent/agentContext";

interface Options {
  /** Of the screen that shows it. */
  routeKey: string;
  /** Without one the server makes a new conversation. */
  conversationId?: string;
}

interface Conversation {
  id?: string;
  title?: string;
  /** The server is making it. */
  isBeginning?: boolean;
}

/** The conversation of one screen. The tab bar sends further questions to that of the screen in front. */
export function useOpenConversation({ routeKey, conversationId }: Options) {
  const { conversationToContinueIn, actions } = useAgent();
  const { getState } = useNavigation();
  const isFocused = useIsFocused();
  const [conversation, setConversation] = useState<Conversation>(() => ({
    id: conversationId && toConversationGid(conversationId),
  }));
  /** Ahead of the state, for a question that comes at once. */
  const idNow = useRef(conversation.id);
  const beginning = useRef<Promise<string | undefined>>(undefined);
  /** What questions went to before this screen came to the front. */
  const former = useRef<ConversationToContinue>(undefined);

  const { send } = useActions(() => ({
    show(next: Conversation) {
      idNow.current = next.id;
      setConversation(next);
    },
    /** Gives the new one's id, or nothing where the page has to make it. */
    begin() {
      send.show({ isBeginning: true });
      const made: Promise<string | undefined> = actions
        .createConversation()
        .catch(() => null)
        .then((created) => {
          const id = created ? toConversationGid(created) : undefined;
          // Another one may have been begun meanwhile.
          if (beginning.current === made) {
            beginning.current = undefined;
            send.show({ id });
          }
          return id;
        });
      beginning.current = made;
      return made;
    },
    /** The id, once that is known. */
    whenKnown: async () => (await beginning.current) ?? idNow.current,
    /** The page can go on in another one, where the first is no longer there. */
    setId(id: string) {
      const gid = toConversationGid(id);
      // While a new one is being made, the page still speaks of the last.
      if (beginning.current || idNow.current === gid) return;
      idNow.current = gid;
      setConversation(({ id: last, title }) => ({ id: gid, title: last ? undefined : title }));
    },
    setTitle(title: string) {
      if (!beginning.current) setConversation((untitled) => ({ ...untitled, title }));
    },
    /** A page between two conversations goes back to the one below it. */
    leave() {
      if (conversationToContinueIn.peek()?.navigationRouteKey !== routeKey) return;
      const isStillOpen = getState()?.routes.some(({ key }) => key === former.current?.navigationRouteKey);
      actions.setConversationToContinueIn(isStillOpen ? former.current : undefined);
    },
  }));

  useEffect(() => {
    if (!conversationId) void send.begin();
  }, [conversationId, send]);

  const { id, title } = conversation;
  useEffect(() => {
    const continued = conversationToContinueIn.peek();
    const isOwn = continued?.navigationRouteKey === routeKey;
    if (!isFocused && !isOwn) return;
    if (!isOwn) former.current = continued;
    actions.setConversationToContinueIn({ conversationId: id, title, navigationRouteKey: routeKey });
  }, [isFocused, id, title, routeKey, conversationToContinueIn, actions]);
  useEffect(() => () => send.leave(), [send]);
  return { ...conversation, ...send };
}
