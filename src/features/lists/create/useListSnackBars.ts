import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useSnackBar } from "@/shared/components/snack-bar/useSnackBar";

export interface MadeList {
  productListName: string;
  listId: string;
  publicId?: string | null;
  imageUrl?: string;
}

interface SavedProduct {
  productTitle?: string;
  imageUrl?: string;
}

const namesOf = ({ productListName }: MadeList) => ({ productListName });

/** Tell where a product went, or that a list was made, and lead there. */
export function useListSnackBars() {
  const { showSnackBar } = useSnackBar();
  const navigation = useTovoNavigation();
  const { reportCreateProductListSuccessToastClicked } = useFavoritesEventReporting();
  const { send } = useActions(() => ({
    showAddedToProductList: ({ productTitle, ...list }: MadeList & { productTitle?: string }) =>
      showSnackBar({
        title: t("ProductLists.CreateNewProductListSheet.SuccessToast.Content", namesOf(list)),
        body: productTitle,
        productImageUri: list.imageUrl,
        productImageAltText: productTitle,
        ctaText: t("ProductLists.CreateNewProductListSheet.SuccessToast.CTA"),
        ctaAccessibilityLabel: t(
          "ProductLists.CreateNewProductListSheet.SuccessToast.CTAA11yLabel",
          namesOf(list),
        ),
        onCtaPress: () => open(list),
      }),
    showCreatedFromPill: (list: MadeList) =>
      showSnackBar({
        title: t("ProductLists.CreateCollectionPill.SnackBar.Title", namesOf(list)),
        body: t("ProductLists.CreateCollectionPill.SnackBar.Body"),
        productImageUri: list.imageUrl,
        ctaText: t("ProductLists.CreateCollectionPill.SnackBar.CTA"),
        ctaAccessibilityLabel: t("ProductLists.CreateCollectionPill.SnackBar.CTAA11yLabel", namesOf(list)),
        onCtaPress: () => open(list),
      }),
    showFirstSave: (product: SavedProduct) =>
      showInFavorites("FirstSaveSnackBar", product, t("ProductLists.FirstSaveSnackBar.Body")),
    showSaved: (product: SavedProduct) =>
      showInFavorites("GenericSavedSnackBar", product, product.productTitle),
  }));

  function showInFavorites(texts: string, { productTitle, imageUrl }: SavedProduct, body?: string) {
    showSnackBar({
      title: t(`ProductLists.${texts}.Title`),
      body,
      productImageUri: imageUrl,
      productImageAltText: productTitle,
      ctaText: t(`ProductLists.${texts}.CTA`),
      ctaAccessibilityLabel: t(`ProductLists.${texts}.CTAA11yLabel`),
      onCtaPress: () => navigation.navigate("Favorites"),
    });
  }

  function open({ listId, publicId, productListName }: MadeList) {
    if (!listId || !publicId) return;
    reportCreateProductListSuccessToastClicked({ listId });
    navigation.push("ProductListDetails", { publicId, title: productListName });
  }
  return send;
}
