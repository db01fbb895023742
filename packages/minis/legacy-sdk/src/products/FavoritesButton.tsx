import { Heart, type HeartProps } from "@app/minis-sdk";
import { useTovoActions } from "../bridge";
import type { ShownVariant } from "./records";

export interface FavoritesButtonProps extends Pick<HeartProps, "title" | "variant" | "onFavoriteToggled"> {
  rezeId: string;
  productId: string;
  productVariant: Pick<ShownVariant, "id" | "isFavorited">;
}

/** Saves a variant to the user's favourites, or takes it out again. */
export function FavoritesButton({ rezeId, productId, productVariant, ...heart }: FavoritesButtonProps) {
  const { favorite, unfavorite } = useTovoActions();
  const save = async (isFavorited: boolean) => {
    const run = isFavorited ? favorite : unfavorite;
    const { ok, error } = await run({ rezeId, productId, productVariantId: productVariant.id });
    if (!ok) throw error;
  };
  return (
    <Heart {...heart} variantId={productVariant.id} isFavorited={!!productVariant.isFavorited} save={save} />
  );
}
