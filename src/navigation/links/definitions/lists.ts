import { queryText } from "@/core/url";
import type { LinkContext } from "../types";
import { openScreen } from "./openScreen";

export function openList(context: LinkContext) {
  const { publicId } = context.uriParams;
  const token = queryText(context.queryParams, "token");
  if (token) openScreen(context, "ProductListInvite", { publicId, token });
  else openScreen(context, "ProductListDetails", { publicId });
}

/** More products for a list, for those who may add them. */
export function openListRecommendations(context: LinkContext) {
  const { publicId } = context.uriParams;
  const lists = context.hooks.productListsContext.productLists.value;
  if (lists.some((list) => list.publicId === publicId && list.editableByMe)) {
    openScreen(context, "AddRecommendationsToProductList", {
      publicListId: publicId,
      productsSource: "recommendations",
    });
  } else openScreen(context, "ProductListDetails", { publicId });
}
