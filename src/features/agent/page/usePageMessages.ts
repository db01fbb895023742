import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useProductFeedback } from "@/features/agent/header/useProductFeedback";
import { useProductFeedbackSheet } from "@/features/agent/header/useProductFeedbackSheet";
import { useSourcesSheet } from "@/features/agent/header/useSourcesSheet";
import { useProductLists } from "@/features/lists/productLists";
import { isTovoAppDomain } from "@/navigation/links/hosts";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { PageMessage } from "@/platform/webPage/LivePage";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { useAddProductToCart } from "@/shop/cart/useAddProductToCart";
import { useContinueToCheckout } from "@/shop/checkout/useContinueToCheckout";
import { cartReferrers } from "@/shop/checkout/useStartCheckout";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { type PageMessages, requiredFields } from "./messages";

type Handlers = { [Type in keyof PageMessages]: (message: PageMessages[Type]) => unknown };

/** What concerns the screen around the page. */
type ScreenMessage =
  | "NAVIGATE_TO_SEARCH"
  | "READY_TO_POST_MESSAGE"
  | "EMPTY_STATE_VISIBLE"
  | "HAS_MESSAGES"
  | "RATING_FORM_VISIBLE"
  | "STREAMING_STATE_CHANGED"
  | "SET_CONVERSATION_ID"
  | "SET_CONVERSATION_TITLE";

const referralPage = { pageType: PageType.Agent };

/** Does what the agent's page can't do itself. Gives the function that hears the page. */
export function usePageMessages(conversationId: string | undefined, ofScreen: Pick<Handlers, ScreenMessage>) {
  const navigation = useTovoNavigation();
  const { findCart, refetch: refetchCarts } = useCarts();
  const { continueToCheckout } = useContinueToCheckout();
  const { onAddToCartPress } = useAddProductToCart();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { navigateToStore } = useNavigateToStore();
  const { showAddToProductListSheet } = useProductLists().actions;
  const { submitProductFeedback, findFeedbackForMessage } = useProductFeedback(conversationId);
  const { showProductFeedbackSheet } = useProductFeedbackSheet(submitProductFeedback);
  const { showSources } = useSourcesSheet();
  const { showError } = useToast();

  const handlers: Handlers = {
    ...ofScreen,
    async NAVIGATE_TO_CHECKOUT({ cartId }) {
      const cart = await findCart(cartId);
      if (cart) await continueToCheckout({ cart, referrer: cartReferrers.cart });
      else showError(t("Threads.Error.CartNotFound"));
    },
    ADD_TO_CART: ({ brokerId, variantId, variantImageUrl }) =>
      onAddToCartPress({ brokerId, variantId, variantImageUrl }),
    NAVIGATE_TO_PRODUCT: ({ productId, variantId }) =>
      navigateToProductPage({
        productId,
        variantId,
        webUrl: "",
        rezeHasNativePagesEnabled: true,
        isProductDiscoveryEligible: true,
        referralPageType: PageType.Agent,
      }),
    REFETCH_THREADS: () => produceEventBusEvent("refetch_threads"),
    REFETCH_CARTS: () => refetchCarts(),
    NAVIGATE_TO_ORDER: ({ orderId }) =>
      navigation.navigate("OrderManagement", {
        orderId,
        referral: referralPage,
        referralSectionName: "agent",
      }),
    NAVIGATE_TO_REZE: ({ rezeId, searchParams }) =>
      navigateToStore({ source: PageType.Agent, params: { rezeId, ...searchParams, referralPage } }),
    UPDATE_PRODUCT_LISTS: ({ variantId, rezeId, productId, productTitle, imageUrl, actionIntent }) =>
      showAddToProductListSheet({
        variantId,
        brokerId: rezeId,
        productId,
        productTitle,
        imageUrl,
        actionIntent,
      }),
    OPEN_AGENT_SOURCES: ({ sources }) => Array.isArray(sources) && showSources(sources),
    OPEN_PRODUCT_FEEDBACK({ products, assistantMessageId, overallRating }) {
      if (!conversationId) return;
      const productRatings = findFeedbackForMessage(assistantMessageId)?.productRatings ?? [];
      void submitProductFeedback({ conversationId, agentMessageId: assistantMessageId, overallRating });
      if (overallRating) {
        showProductFeedbackSheet({
          conversationId,
          products,
          assistantMessageId,
          overallRating,
          productRatings,
        });
      }
    },
  };

  return useActions(() => ({
    /** Pages of other sites open in the view too, and may ask for nothing. */
    hear({ data, url }: PageMessage) {
      if (!isTovoAppDomain(url)) return;
      try {
        const message = JSON.parse(data) as { type: keyof PageMessages } & Record<string, unknown>;
        if (!message || !Object.hasOwn(handlers, message.type)) return;
        const required: readonly string[] = requiredFields[message.type] ?? [];
        if (required.some((field) => !message[field])) return;
        const handle = handlers[message.type] as (message: object) => unknown;
        safeFireAndForget(async () => handle(message));
      } catch (error) {
        bugsnag.error(error);
      }
    },
  })).send;
}
