import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useSnackBar } from "@/shared/components/snack-bar/useSnackBar";

interface SavedToList {
  /** The product's. */
  imageUrl?: string;
  /** How many went into the list. */
  count: number;
  productList: { name: string; publicId?: string | null };
}

/** Tells where a product was saved, and leads there. */
export function useAddToProductListActions() {
  const { showSnackBar } = useSnackBar();
  const navigation = useTovoNavigation();
  return useActions(() => ({
    showProductListAdditionSnackbar({ imageUrl, count, productList }: SavedToList) {
      const productListName = productList.name;
      showSnackBar({
        title: t("ProductLists.AddToProductListButton.SavedToProductListSnackbar.title", { productListName }),
        body: t("ProductLists.AddToProductListButton.SavedToProductListSnackbar.body", { count }),
        ctaText: t("ProductLists.AddToProductListButton.SavedToProductListSnackbar.cta"),
        ctaAccessibilityLabel: t(
          "ProductLists.AddToProductListButton.SavedToProductListSnackbar.ctaAccessibilityLabel",
          { productListName },
        ),
        productImageUri: imageUrl,
        onCtaPress: () =>
          navigation.push("ProductListDetails", { publicId: productList.publicId ?? "", productList }),
      });
    },
  }));
}
