import { useProductDetails } from "@/features/product/context";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";

// TODO(product): the store's logo, the way to the store, and sharing.
export function ProductDetailsHeader() {
  const { reze, partialProduct } = useProductDetails();
  return (
    <NavigationHeader
      titleComponent={
        <Text variant="navigationTitle" numberOfLines={1}>
          {reze.value?.name ?? partialProduct.value?.reze?.name}
        </Text>
      }
    />
  );
}
