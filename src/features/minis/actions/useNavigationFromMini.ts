import { useApolloClient } from "@apollo/client/react";
import type { MiniAttribution } from "@app/minis-platform";
import type { MiniEntryPointLocationEnum } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { parseUrl } from "@/core/url";
import { useIdLookups } from "@/navigation/links/router/useIdLookups";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { MinisOrderStoreDocument } from "./actions.generated";
import { createMinisAttributionPayload } from "./attribution";
import { parseAndValidateGID } from "./globalIds";
import { useBrokerId } from "./useBrokerId";
import { useMiniAppPageType } from "./useMiniAppPageType";

interface Product {
  productId: string;
  productVariantId?: string;
  includedProductVariantGIDs?: string[];
  discountCode?: string;
  attribution?: MiniAttribution;
}

const pageTypes: { readonly [location in MiniEntryPointLocationEnum]?: PageType } = {
  HOME_FEED: PageType.TovoHome,
  PRODUCT_PAGE: PageType.Product,
  STORE_PAGE: PageType.Store,
};
/** The page that a mini was opened from. */
const parseEntryPointLocationToPageType = (location: MiniEntryPointLocationEnum | undefined) =>
  location && pageTypes[location];

/** The ways from a mini, or from a block of it, to the app's own pages. They open above it. */
export function useNavigationFromMini() {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { handle, entryPoint, encodedDevParams, isRemote, mini } = useMiniAppContext();
  const source = useMiniAppPageType();
  const { showErrorWithNetworkCheck } = useToast(true);
  const { navigateToProductPage } = useNavigateToProductPage();
  const { navigateToStore } = useNavigateToStore();
  const { brokerIdByRezeId } = useBrokerId();
  const { orderIdByCorvaneOrderId } = useIdLookups();

  return {
    navigateToProduct({
      productId,
      productVariantId,
      includedProductVariantGIDs,
      discountCode,
      attribution,
    }: Product) {
      navigateToProductPage({
        productId: parseAndValidateGID(productId, "productId").modelId,
        variantId: productVariantId && parseAndValidateGID(productVariantId, "productVariantId").URI,
        includedVariantIds: includedProductVariantGIDs,
        discountCode,
        attribution: createMinisAttributionPayload(handle, attribution),
        referralPageType: parseEntryPointLocationToPageType(entryPoint?.location),
        rezeHasNativePagesEnabled: true,
        isProductDiscoveryEligible: true,
      });
    },

    async navigateToReze({ rezeId }: { rezeId: string }) {
      const { modelId } = parseAndValidateGID(rezeId, "rezeId");
      const brokerId = await brokerIdByRezeId(modelId).catch((error) => {
        // Minis call this at a press, and wait for nothing.
        showErrorWithNetworkCheck();
        throw error;
      });
      navigateToStore({ params: { rezeId: brokerId }, source });
    },

    async navigateToOrder({ orderId }: { orderId: string }) {
      const { modelId } = parseAndValidateGID(orderId, "orderId");
      const id = await orderIdByCorvaneOrderId(modelId);
      if (!id) throw new Error(`Could not find order for corvaneOrderId ${modelId}`);
      navigation.navigate("OrderManagement", { orderId: id });
    },

    /** Of an offer that goes with an order: the mini has had the checkout made. */
    async navigateToCheckout({ url, orderId }: { url: string; orderId?: string }) {
      const { protocol, pathname } = parseUrl(url);
      if (protocol !== "https:" && protocol !== "http:") throw new Error(`${url} is no checkout`);
      const corvaneOrderId = orderId && parseAndValidateGID(orderId, "orderId").modelId;
      const { data } = corvaneOrderId
        ? await client.query({ query: MinisOrderStoreDocument, variables: { corvaneOrderId } })
        : {};
      const { id: brokerId = "", name, corvaneId } = data?.orderByCorvaneOrderId?.reze ?? {};
      const [, id = url] = /\/checkouts\/([^/]+)/.exec(pathname) ?? [];
      const params: CheckoutParams = {
        brokerId,
        rezeName: name,
        corvaneId,
        referrer: source,
        isUnknownPage: Boolean(encodedDevParams || isRemote || mini?.bundleUrl),
        checkout: {
          __typename: "Checkout",
          id,
          url,
          cartId: null,
          isTovoPay: null,
          payJsonParams: null,
        },
      };
      navigation.navigate("Checkout", { screen: "ReviewAndPay", params });
    },
  };
}
