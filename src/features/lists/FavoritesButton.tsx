import { useState } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useOnValueChange } from "@/core/state/hooks";
import { HeartButton } from "@/shared/components/buttons/HeartButton";
import { useTheme } from "@/shared/components/theme/theme";
import { changedNothing, useFavorites } from "./favorites";

interface Props {
  /** Of the store that sells it. */
  brokerId: string;
  productId: string;
  productTitle: string;
  variantId: string;
  variantImageUrl?: string;
  /** The part of the page that it is shown in. */
  section?: string;
  isFavorite: boolean;
  size: "medium" | "large";
  /** Offers to bring back what was removed. */
  showUndo?: boolean;
}

/** Saves a product to the favourites, or takes it out again. */
export const FavoritesButton = (props: Props) => (
  // Lists hand their cards other products while they scroll: those start anew.
  <ProductHeart key={props.variantId} {...props} />
);

function ProductHeart({ productTitle, isFavorite, size, variantImageUrl, section, showUndo, ...ids }: Props) {
  const { addFavorite, removeFavorite } = useFavorites();
  const { color, backgroundColor } = useTheme().buttonVariants.blurred;
  // Shows what the user wants before the server has answered.
  const [isSelected, setSelected] = useState(isFavorite);
  useOnValueChange(isFavorite, setSelected);

  const toggle = async () => {
    setSelected(!isSelected);
    const answer = isSelected
      ? await removeFavorite({ ...ids, showUndo })
      : await addFavorite({ ...ids, variantImageUrl, section });
    if (changedNothing(answer)) setSelected(isSelected);
  };
  return (
    <HeartButton
      isSelected={isSelected}
      size={size}
      color={color}
      backgroundColor={backgroundColor}
      accessibilityLabel={t(isSelected ? "Favorites.Button.Remove" : "Favorites.Button.Add", {
        productTitle,
      })}
      onPress={() => safeFireAndForget(toggle)}
    />
  );
}
