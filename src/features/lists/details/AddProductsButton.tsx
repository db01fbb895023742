import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ProductImageButton } from "@/features/lists/covers/ProductImageButton";
import { productImagesFrom } from "@/features/lists/covers/productImagesFrom";
import type { ListItem, ProductList } from "@/features/lists/list/useFetchProductList";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const IMAGE_LAYOUT = [
  { x: 0.01, y: 0.69 },
  { x: 0.16, y: 0.64 },
  { x: 0.33, y: 0.69 },
  { x: 0.53, y: 0.69 },
  { x: 0.7, y: 0.64 },
  { x: 0.87, y: 0.69 },
];

const sources = {
  recommendations: {
    text: "AddFromRecommendations",
    entity: EntityType.AddFromRecommendations,
    interaction: InteractionType.FindMoreIdeasCardClicked,
  },
  "saved-products": {
    text: "AddFromSaved",
    entity: EntityType.AddFromSaved,
    interaction: InteractionType.AddFromSavedCardClicked,
  },
} as const;

interface Props {
  list: ProductList;
  /** Some of them show on the button. */
  products: readonly Pick<ListItem, "variant">[];
  source: keyof typeof sources;
}

/** Leads to products that can be put into a list. */
export function AddProductsButton({ list: { id, publicId }, products, source }: Props) {
  const navigation = useTovoNavigation();
  const { reportAddToProductListCardViewed, reportAddToProductListCardClicked } =
    useFavoritesEventReporting();
  const { text, entity, interaction } = sources[source];
  const pageType = PageType.ProductListDetails;
  return (
    <Box marginHorizontal="screen-margin">
      <TrackingPixel
        id={`product-list-details-recommendations-card-${id}`}
        onImpression={() => reportAddToProductListCardViewed({ listId: id, pageType, sectionId: entity })}
      >
        <ProductImageButton
          images={productImagesFrom(products)}
          imageSize="m"
          height={140}
          borderStyle="dashed"
          borderColor="border"
          layout={IMAGE_LAYOUT}
          onPress={() => {
            reportAddToProductListCardClicked({ entityId: id, pageType, interactionType: interaction });
            navigation.navigate("AddRecommendationsToProductList", {
              listId: id,
              publicListId: publicId ?? "",
              productsSource: source,
            });
          }}
        >
          <HStack alignItems="center" gap="space-4" marginBottom="space-36">
            <Icon name="add-circle" sizeInPixels={20} color="text-tertiary" />
            <Text variant="buttonLarge" color="text-tertiary" maxFontSizeMultiplier={1.5}>
              {t(`ProductLists.AddToProductListButton.${text}`)}
            </Text>
          </HStack>
        </ProductImageButton>
      </TrackingPixel>
    </Box>
  );
}
