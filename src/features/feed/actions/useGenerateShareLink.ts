import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { WEB_SITES } from "@/core/endpoints";
import { decodeVariantId } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import { addQueryString } from "@/core/url";
import { openShareSheet } from "./openShareSheet";
import { ShareLinkGenerateDocument, type ShareLinkGenerateMutationVariables } from "./shareLink.generated";

export interface ShareRequest {
  type: "product" | "merchant" | "product_list";
  id: string;
  variantId?: string;
  /** The user whose product list it is. */
  ownerId?: string;
  /** For when the server has no link. */
  fallbackUrl?: string;
}

/** Shares a product, a store or a list by a link from the server, or one made here when the server has none. */
export function useGenerateShareLink() {
  const client = useApolloClient();
  const { send } = useActions(() => ({
    async nativeShare(request: ShareRequest) {
      const plain = { ...request, variantId: request.variantId && decodeVariantId(request.variantId) };
      const url = (await linkOfServer(client, plain)) ?? localLink(plain);
      if (url) openShareSheet(url);
    },
  }));
  return send;
}

async function linkOfServer(client: ApolloClient, request: ShareRequest) {
  const { data, error } = await client.mutate({
    mutation: ShareLinkGenerateDocument,
    variables: targetOf(request),
    errorPolicy: "all",
  });
  const { url, userErrors = [] } = data?.shareLinkGenerate ?? {};
  if (url && !error && userErrors.length === 0) return url;
  bugsnag.error(
    error ?? userErrors[0] ?? `generated share url is missing. ${describe(request, "productId")}`,
  );
}

function targetOf({ type, id, variantId, ownerId }: ShareRequest): ShareLinkGenerateMutationVariables {
  switch (type) {
    case "product":
      return { product: { id, variantId } };
    case "merchant":
      return { merchant: { id } };
    case "product_list":
      return { productList: { id, ownerId } };
  }
}

const CAMPAIGN = { utm_source: "tovo_app", utm_medium: "share", utm_campaign: "product" };

function localLink(request: ShareRequest) {
  const { type, id, variantId, fallbackUrl } = request;
  if (fallbackUrl) return fallbackUrl;
  if (type === "product") {
    return Object.entries({ ...CAMPAIGN, ...(variantId && { variantId }) }).reduce(
      (baseUrl, [key, value]) => addQueryString({ baseUrl, key, value }),
      `${WEB_SITES.app}/products/${encodeURIComponent(id)}`,
    );
  }
  bugsnag.error(
    type === "merchant"
      ? `should get shareUrl for reze from gql request. ${describe(request)}`
      : `tried to generate a fallback share link but there is none for this kind. ${describe(request)}`,
  );
}

const describe = ({ type, id, variantId = "none" }: ShareRequest, idName = "id") =>
  `type: ${type}, ${idName}: ${id}, variantId: ${variantId}`;
