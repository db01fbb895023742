import { Box, Button, ProductCardGrid, Shelf, Spinner, Text } from "@app/minis-legacy-sdk";
import { useWindowDimensions } from "react-native";
import type { ProductGroup } from "../offers";
import { CollectionContent } from "./CollectionContent";
import { CollectionTitle } from "./CollectionTitle";
import { type Product, useMixNMatchData } from "./MixNMatchDataProvider";
import { useInfinityProducts } from "./useInfinityProducts";

interface CollectionProps {
  productGroup: ProductGroup;
}

/** Narrower, a product's controls don't fit. */
const MIN_WIDTH = 150;

/** A group's products: the only group fills the screen, one of several is a row. */
export function Collection({ productGroup }: CollectionProps) {
  const { width } = useWindowDimensions();
  const { mixNMatchData, selectedVariants, getProductsByGroup, shownVariantOf } = useMixNMatchData();
  const { loading, hasFailed, fetchMoreProducts } = useInfinityProducts({ productGroup });
  const products = getProductsByGroup(productGroup.id);

  const getQuantity = (product: Product) => {
    const variantId = shownVariantOf(product)?.id;
    const line = selectedVariants.find(
      (each) => each.variantId === variantId && each.productGroupId === productGroup.id,
    );
    return line?.quantity ?? 0;
  };
  const renderCell = (product: Product) => (
    <Box
      flexGrow={1}
      gap="xs"
      padding="xs"
      borderRadius="m"
      borderWidth={0.5}
      borderColor={getQuantity(product) > 0 ? "unbranded-button-background" : "opaque-white"}
    >
      <CollectionContent {...{ product, productGroup, getQuantity }} />
    </Box>
  );
  const footer =
    loading || hasFailed ? (
      <Box flexGrow={1} alignItems="center" justifyContent="center" gap="xs" padding="m">
        {loading ? (
          <Spinner />
        ) : (
          <>
            <Text textAlign="center">The products didn't load.</Text>
            <Button variant="secondary" text="Try again" onPress={() => void fetchMoreProducts()} />
          </>
        )}
      </Box>
    ) : undefined;
  const paging = {
    extraData: selectedVariants,
    // After a failure the shopper decides.
    onEndReached: () => void (hasFailed || fetchMoreProducts()),
  };

  if (mixNMatchData?.offer.product_groups.length === 1) {
    return (
      <ProductCardGrid
        {...paging}
        products={products}
        renderItem={({ product }) => renderCell(product)}
        ListHeaderComponent={
          <Box paddingBottom="s">
            <CollectionTitle productGroup={productGroup} />
          </Box>
        }
        ListFooterComponent={footer}
        contentContainerStyle={{ padding: 20 }}
      />
    );
  }
  return (
    <Box gap="xs-s" paddingVertical="s">
      <Box paddingHorizontal="gutter">
        <CollectionTitle productGroup={productGroup} />
      </Box>
      <Shelf
        {...paging}
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Box width={Math.max(width / 3, MIN_WIDTH)}>{renderCell(item)}</Box>}
        ShelfFooterComponent={footer}
      />
    </Box>
  );
}
