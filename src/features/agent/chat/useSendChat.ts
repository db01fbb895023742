import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { getUserAgent } from "@/analytics/payload/userAgent";
import { useQuillet } from "@/analytics/useQuillet";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { useActions } from "@/core/state/hooks";
import { toProduct } from "@/features/feed/products/toProduct";
import { authStorage } from "@/network/tokens/authStorage";
import { refreshAccessToken } from "@/network/tokens/refreshAccessToken";
import { randomUUID } from "@/platform/random";
import { EventsRefused, postForEvents } from "@/platform/serverEvents";
import { ChatProductsDocument } from "./chat.generated";
import { type ChatMessage, ChatMessageStatus, ChatMessageType, ChatSendErrorReason } from "./chatMessages";

interface Reply {
  message: string;
  user_key: string;
  product_ids?: string[] | null;
}

interface Question {
  message: string;
  topic: string;
  key: string;
}

interface ChatReply {
  message: ChatMessage;
  /** The chat's, for the next question. */
  userKey: string;
}

interface ChatFailure {
  reason: ChatSendErrorReason;
  /** The question. */
  chatMessage: ChatMessage;
}

const KNOWN_KEYS = ["product_ids", "message", "user_key"];
const PATIENCE = 15_000;

/** Asks once. An access token that has run out is renewed first: this request doesn't pass the client's links. */
async function ask(client: ApolloClient, question: Question, isRenewed = false): Promise<Reply> {
  const accessToken = await authStorage.get("accessToken");
  const request = {
    url: `${NETWORK_CONSTANTS.TOVO_SERVER.URI}/chat/message`,
    headers: {
      "content-type": "application/json",
      Authorization: `Bearer ${accessToken}`,
      "User-Agent": getUserAgent(),
    },
    body: JSON.stringify(question),
    patience: PATIENCE,
  };
  try {
    return await postForEvents(request, ({ name, data }) =>
      name === question.topic ? (JSON.parse(data) as Reply) : undefined,
    );
  } catch (error) {
    if (isRenewed || !(error instanceof EventsRefused && error.status === 401)) throw error;
    await refreshAccessToken(client);
    return ask(client, question, true);
  }
}

const isServerError = (error: unknown) =>
  error instanceof EventsRefused && error.status >= 400 && error.status <= 500;

/** Puts a question to the assistant. Each has an answer of its own, however many are under way. */
export function useSendChat({ pageViewUuid }: { pageViewUuid: string }) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();

  async function findProducts(productIds: Reply["product_ids"]) {
    if (!productIds?.length) return [];
    const { data } = await client.query({ query: ChatProductsDocument, variables: { productIds } });
    return (data?.discoveryProductsByIds ?? []).map((product) => toProduct({ product }));
  }

  const { send } = useActions(() => ({
    async sendMessage(
      chatMessage: ChatMessage,
      key: string,
      onReply: (reply: ChatReply) => void,
      onError: (failure: ChatFailure) => void,
    ) {
      const topic = randomUUID();
      const { message } = chatMessage;
      const shared = { type: "product_chat_message_sent", pageViewUuid, productMessageId: topic } as const;
      reportEvent({ ...shared, sentBy: "user", productChatId: key, messageBody: message });
      let reply: ChatReply;
      try {
        const answer = await ask(client, { message, topic, key });
        const isSupported = Object.keys(answer).every((name) => KNOWN_KEYS.includes(name));
        const products = isSupported ? await findProducts(answer.product_ids) : [];
        const status = isSupported ? ChatMessageStatus.SUCCESS : ChatMessageStatus.NOT_SUPPORTED;
        reply = {
          message: { id: topic, type: ChatMessageType.BOT, status, message: answer.message, products },
          userKey: answer.user_key,
        };
      } catch (error) {
        const { SERVER_ERROR, EXCEPTION } = ChatSendErrorReason;
        return onError({ reason: isServerError(error) ? SERVER_ERROR : EXCEPTION, chatMessage });
      }
      onReply(reply);
      reportEvent({
        ...shared,
        sentBy: "tovo",
        productChatId: reply.userKey,
        messageBody: reply.message.message,
        productIds: JSON.stringify(reply.message.products.map(({ id }) => id)),
      });
    },
  }));
  return send;
}
