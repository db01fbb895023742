import type { Rating } from "@app/schema";
import type { AgentSource } from "@/features/agent/header/AgentSourcesSheet";
import type { RatedProduct } from "@/features/agent/header/useProductFeedbackSheet";
import type { AgentRequestContext } from "./requestContext";

// All that the app and the agent's page tell each other, as JSON with the fields beside the type.

/** What the page asks the app for. Its fields are read as they come. */
export interface PageMessages {
  NAVIGATE_TO_CHECKOUT: { cartId: string; rezeId: string };
  ADD_TO_CART: { brokerId: string; variantId: string; variantImageUrl?: string };
  NAVIGATE_TO_PRODUCT: { productId: string; variantId?: string };
  NAVIGATE_TO_SEARCH: { searchTerm?: string };
  REFETCH_THREADS: object;
  READY_TO_POST_MESSAGE: object;
  REFETCH_CARTS: object;
  NAVIGATE_TO_ORDER: { orderId: string };
  NAVIGATE_TO_REZE: { rezeId: string; searchParams?: Record<string, unknown> };
  EMPTY_STATE_VISIBLE: { visible?: boolean };
  HAS_MESSAGES: { hasMessages?: boolean };
  UPDATE_PRODUCT_LISTS: {
    variantId: string;
    rezeId: string;
    productId: string;
    productTitle: string;
    imageUrl?: string;
    actionIntent?: string;
  };
  /** The page has a form of its own, over the conversation. */
  RATING_FORM_VISIBLE: { visible?: boolean };
  STREAMING_STATE_CHANGED: { isStreaming?: boolean };
  OPEN_AGENT_SOURCES: { sources: AgentSource[] };
  SET_CONVERSATION_ID: { conversationId: string };
  SET_CONVERSATION_TITLE: { conversationTitle: string };
  OPEN_PRODUCT_FEEDBACK: { products: RatedProduct[]; assistantMessageId: string; overallRating?: Rating };
}

/** Without these fields a message means nothing. */
export const requiredFields: { [Type in keyof PageMessages]?: readonly (keyof PageMessages[Type])[] } = {
  NAVIGATE_TO_CHECKOUT: ["cartId", "rezeId"],
  ADD_TO_CART: ["brokerId", "variantId"],
  NAVIGATE_TO_PRODUCT: ["productId"],
  NAVIGATE_TO_ORDER: ["orderId"],
  NAVIGATE_TO_REZE: ["rezeId"],
  OPEN_AGENT_SOURCES: ["sources"],
  SET_CONVERSATION_ID: ["conversationId"],
  SET_CONVERSATION_TITLE: ["conversationTitle"],
  OPEN_PRODUCT_FEEDBACK: ["products", "assistantMessageId"],
};

/** What the app tells the page. */
export type AppMessage =
  /** A question, for the conversation that is open or about to be. */
  | { type: "SEND_MESSAGE"; message: string; context: AgentRequestContext; conversationId?: string }
  /** Shows another conversation, also one in which nothing has been said. */
  | { type: "OPEN_CONVERSATION"; conversationId: string }
  /** The same for one that the page is to make itself, with the first question. */
  | { type: "START_CONVERSATION" }
  | { type: "STOP_ANSWER" }
  | { type: "CLOSE_RATING_FORM" };
