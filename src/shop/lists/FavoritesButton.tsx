import { t } from "@/core/i18n/translator";
import { HeartButton } from "@/shared/components/buttons/HeartButton";
import { useTheme } from "@/shared/components/theme/theme";
import { useFavorites } from "./favorites";
import { useSavedToggle } from "./useSavedToggle";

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
  const { looksSaved, toggle } = useSavedToggle(isFavorite, (isWanted) =>
    isWanted
      ? addFavorite({ ...ids, productTitle, variantImageUrl, section })
      : removeFavorite({ ...ids, showUndo }),
  );
  return (
    <HeartButton
      isSelected={looksSaved}
      size={size}
      color={color}
      backgroundColor={backgroundColor}
      accessibilityLabel={t(looksSaved ? "Favorites.Button.Remove" : "Favorites.Button.Add", {
        productTitle,
      })}
      onPress={toggle}
    />
  );
}
