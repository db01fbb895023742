import { t } from "@/core/i18n/translator";
import { type ProductList, useFetchProductList } from "@/features/lists/list/useFetchProductList";
import { useGoShopping } from "@/features/lists/useGoShopping";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { AddProductsButton } from "./AddProductsButton";

/** A list without products: who may change it can put some in. */
export function ProductListDetailsEmpty({ list }: { list: ProductList }) {
  const { items: saved, isLoading, error, refetch } = useFetchProductList({}, { skip: !list.editableByMe });
  if (!list.editableByMe)
    return (
      <Text
        variant="bodyLarge"
        color="text-secondary"
        textAlign="center"
        marginHorizontal="space-64"
        style={{ marginTop: 128 }}
      >
        {t("ProductLists.ProductListDetailsScreen.EmptyDiscoverability.Title")}
      </Text>
    );
  if (isLoading) return null;
  if (!saved.length && error) return <QueryErrorView refetch={refetch} />;
  if (!saved.length) return <EmptyStateForEditableNoSaved />;
  return (
    <VStack gap="space-24" paddingTop="space-24">
      <Text variant="bodyLarge" color="text-secondary" textAlign="center" paddingHorizontal="space-32">
        {t("ProductLists.ProductListDetailsScreen.Empty.Title")}
      </Text>
      <AddProductsButton list={list} products={saved} source="saved-products" />
    </VStack>
  );
}

/** Under a list that the app has no ideas for. */
export function AddFromSaved({ list }: { list: ProductList }) {
  const { items: saved } = useFetchProductList();
  return saved.length > 0 && <AddProductsButton list={list} products={saved} source="saved-products" />;
}

function EmptyStateForEditableNoSaved() {
  const goShopping = useGoShopping();
  return (
    <VStack
      testID="empty-state-editable-no-saved"
      minHeight={400}
      alignItems="center"
      justifyContent="center"
      paddingHorizontal="screen-margin"
    >
      <Box
        padding="space-12"
        marginBottom="space-16"
        borderRadius="radius-max"
        borderWidth={1}
        borderColor="border"
      >
        <Icon name="favorites" size="m" color="text" />
      </Box>
      <Text variant="bodyTitleLarge" textAlign="center" maxFontSizeMultiplier={1.5}>
        {t("ProductLists.ProductListDetailsScreen.EmptyDiscoverabilityNoSaved.Title")}
      </Text>
      <Box width="75%" paddingTop="space-20">
        <Button
          testID="go-shopping-button"
          text={t("ProductLists.ProductListDetailsScreen.EmptyDiscoverabilityNoSaved.Cta")}
          onPress={goShopping}
        />
      </Box>
    </VStack>
  );
}
