import { useMinisApolloContext } from "@app/minis-sdk";
import {
  AddRemoveFavoriteError,
  useFavorites,
  VariantHasExistingFavoriteOperation,
} from "@/shop/lists/favorites";
import { parseAndValidateGID } from "./globalIds";
import { useBrokerId } from "./useBrokerId";

interface Variant {
  rezeId: string;
  productId: string;
  productVariantId: string;
}

/** Saves what a mini shows to the user's favourites, and takes it out again. */
export function useTovoActionProductFavoriting() {
  const { addFavorite, removeFavorite } = useFavorites();
  const { brokerIdByRezeId } = useBrokerId();
  const cache = useMinisApolloContext()?.minisApolloClient.cache;

  async function change(ids: Variant, isFavorited: boolean) {
    const reze = parseAndValidateGID(ids.rezeId, "rezeId");
    const product = parseAndValidateGID(ids.productId, "productId");
    const variantId = parseAndValidateGID(ids.productVariantId, "productVariantId").URI;
    const brokerId = await brokerIdByRezeId(reze.modelId);
    const run = isFavorited ? addFavorite : removeFavorite;
    const answer = await run({ brokerId, variantId, productId: product.modelId });
    if (answer === AddRemoveFavoriteError) throw new Error("The server didn't change the favorites");
    if (answer === VariantHasExistingFavoriteOperation) {
      throw new Error("This variant is being saved or removed already");
    }
    // The mini has a cache of its own.
    cache?.modify({ id: `ProductVariant:${variantId}`, fields: { isFavorited: () => isFavorited } });
  }
  return {
    favorite: (ids: Variant) => change(ids, true),
    unfavorite: (ids: Variant) => change(ids, false),
  };
}
