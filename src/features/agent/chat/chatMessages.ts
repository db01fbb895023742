import type { ProductModel } from "@/features/feed/types";
import type { ColorToken } from "@/shared/components/theme/theme";

export const ChatMessageType = {
  USER: "USER",
  BOT: "BOT",
  /** What stands before it was cleared away. */
  CLEARED: "CLEARED",
  /** Offers more of the kind of one of its products. */
  SIMILAR_TO: "SIMILAR_TO",
} as const;
export type ChatMessageType = keyof typeof ChatMessageType;

export const ChatMessageStatus = {
  PENDING: "PENDING",
  FAILED: "FAILED",
  SUCCESS: "SUCCESS",
  /** The answer has more than this app can show. */
  NOT_SUPPORTED: "NOT_SUPPORTED",
} as const;
export type ChatMessageStatus = keyof typeof ChatMessageStatus;

export const ChatSendErrorReason = { SERVER_ERROR: "SERVER_ERROR", EXCEPTION: "EXCEPTION" } as const;
export type ChatSendErrorReason = keyof typeof ChatSendErrorReason;

export interface ChatMessage {
  /** An answer has its question's topic. */
  id: string;
  type: ChatMessageType;
  status: ChatMessageStatus;
  message: string;
  products: readonly ProductModel[];
}

export interface ChatState {
  messages: readonly ChatMessage[];
  /** An answer is being written. */
  loading: boolean;
}

export const DEFAULT_SCREEN_STATE: ChatState = {
  messages: [
    {
      id: "greeting",
      type: ChatMessageType.BOT,
      status: ChatMessageStatus.SUCCESS,
      message: "Hi, I am your shopping assistant. How can I help you?",
      products: [],
    },
  ],
  loading: false,
};

interface Sender {
  isUser: boolean;
}

export const getMessageBubbleColor = ({ isUser }: Sender): ColorToken =>
  isUser ? "bg-fill-brand" : "bg-fill-secondary";

export const getMessageTextColor = ({ isUser }: Sender): ColorToken => (isUser ? "text-fixed-light" : "text");
