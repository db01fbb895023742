import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useGenerateShareLink } from "@/features/feed/actions/useGenerateShareLink";
import { useProductDetails } from "@/features/product/context";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** Leads to the store, and shares the product. */
export function ProductDetailsHeader() {
  const { product, reze, partialProduct, selectedVariant } = useProductDetails();
  const { navigateToStore } = useNavigateToStore();
  const { nativeShare } = useGenerateShareLink();
  const store = reze.value ?? partialProduct.value?.reze;
  if (!store) return <ProductDetailsHeaderPlaceholder />;

  const { id, shareUrl } = product.value ?? {};
  return (
    <NavigationHeader
      titleComponent={
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={store.name ?? undefined}
          onPress={() => navigateToStore({ source: PageType.Product, params: { rezeId: store.id } })}
          style={{ flexShrink: 1 }}
        >
          <HStack alignItems="center" gap="space-8">
            <MerchantAvatar size="s" image={store.visualTheme?.logoImage} rezeName={store.name} />
            <Text variant="navigationTitle" numberOfLines={1} flexShrink={1}>
              {store.name}
            </Text>
          </HStack>
        </Touchable>
      }
      rightElements={
        id && (
          <IconButton
            name="native-share"
            variant="text"
            color="text"
            accessibilityLabel={t("Products.Header.Share")}
            onPress={() =>
              void nativeShare({
                type: "product",
                id,
                variantId: selectedVariant.peek()?.id,
                fallbackUrl: shareUrl ?? undefined,
              })
            }
          />
        )
      }
    />
  );
}

export const ProductDetailsHeaderPlaceholder = () => (
  <NavigationHeader
    titleComponent={
      <HStack alignItems="center" gap="space-8">
        <PlaceholderBox width={avatarSize.s} height={avatarSize.s} borderRadius="radius-12" />
        <PlaceholderBox isText width="50%" height={17} borderRadius="radius-4" />
      </HStack>
    }
  />
);
