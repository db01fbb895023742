import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { t } from "@/core/i18n/translator";
import { useActions, useConst, useMountedRef } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";
import { log } from "@/observability/metrics";
import { randomUUID } from "@/platform/random";
import { announce } from "@/shared/components/accessibility/announce";
import {
  type ChatMessage,
  ChatMessageStatus,
  ChatMessageType,
  type ChatState,
  DEFAULT_SCREEN_STATE,
} from "./chatMessages";
import { useSendChat } from "./useSendChat";

const { SUCCESS, PENDING, FAILED } = ChatMessageStatus;

const newMessage = (message: Partial<ChatMessage>): ChatMessage => ({
  id: randomUUID(),
  type: ChatMessageType.USER,
  status: SUCCESS,
  message: "",
  products: [],
  ...message,
});

/** The chat with the assistant, from its greeting on. */
export function useChat({ initialChatPrompt }: { initialChatPrompt?: string }) {
  const { pageViewUuid } = usePageViewUuid();
  const { sendMessage } = useSendChat({ pageViewUuid });
  const [messages, setMessages] = useState<readonly ChatMessage[]>(DEFAULT_SCREEN_STATE.messages);
  // What the server remembers the chat by. It can name another one with each answer.
  const key = useRef(useConst(randomUUID));
  const clearings = useRef(0);
  const mounted = useMountedRef();
  const { isFocused } = useNavigation();
  const add = (message: ChatMessage) => setMessages((others) => [...others, message]);
  /** An answer stands below its question, also when another one has been asked meanwhile. */
  const settle = ({ id }: ChatMessage, status: ChatMessageStatus, ...answers: ChatMessage[]) =>
    setMessages((all) =>
      all.flatMap((message) => (message.id === id ? [{ ...message, status }, ...answers] : message)),
    );
  /** To who doesn't see it come. */
  const tell = (text: string) => isFocused() && announce(text);

  const { send } = useActions(() => ({
    ask(text: string) {
      const question = newMessage({ message: text, status: PENDING });
      add(question);
      send.deliver(question);
    },
    deliver(question: ChatMessage) {
      const { current: chat } = clearings;
      void sendMessage(
        question,
        key.current,
        ({ message, userKey }) => {
          // The user has begun anew, or left.
          if (!mounted.current || clearings.current !== chat) return;
          key.current = userKey || key.current;
          settle(question, SUCCESS, message);
          tell(message.message);
        },
        () => {
          if (!mounted.current) return;
          settle(question, FAILED);
          if (clearings.current === chat) tell(t("TovoAssistant.NotSent"));
        },
      );
    },
    /** It is the newest then, with its answer below. */
    retry(question: ChatMessage) {
      setMessages((all) => [...all.filter(({ id }) => id !== question.id), { ...question, status: PENDING }]);
      send.deliver(question);
    },
    askForSimilar: (product: ProductModel) =>
      send.ask(t("TovoAssistant.MoreLikeThis", { product: product.title })),
    rate({ id, products }: ChatMessage, isLiked: boolean) {
      log("product_chat_answer_rated", { productMessageId: id, isLiked });
      // One of them may still come near.
      if (!isLiked && products.length) add(newMessage({ type: ChatMessageType.SIMILAR_TO, products }));
    },
    clear() {
      key.current = randomUUID();
      clearings.current += 1;
      add(newMessage({ type: ChatMessageType.CLEARED }));
    },
    begin: () => initialChatPrompt && send.ask(initialChatPrompt),
  }));
  // Once, however often the screen draws.
  useEffect(() => void send.begin(), [send]);

  const cleared = messages.findLastIndex(({ type }) => type === ChatMessageType.CLEARED);
  const shown = cleared < 0 ? messages : [...DEFAULT_SCREEN_STATE.messages, ...messages.slice(cleared + 1)];
  const state: ChatState = { messages: shown, loading: shown.some(({ status }) => status === PENDING) };
  return { ...state, ...send, getKey: () => key.current };
}
